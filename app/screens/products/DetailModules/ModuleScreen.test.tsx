/*
 * Opens `ModuleScreen` under two names with a mocked server call, and checks that each leads to
 * its own module.
 */
import { cleanup, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { screenName, type ScreenName } from "@/common/screenName";
import { api } from "@/net/api";
import { renderAsync } from "@tests/support/screens";
import { ModuleScreen } from "./ModuleScreen";

it("shows the module that belongs to the screen's name, and reports a failure", async () => {
  const load = vi
    .spyOn(api, "getServiceModule")
    .mockResolvedValue({ success: true, data: { moduleContent: [{ accountName: "募集专户" }] } });
  const open = (name: ScreenName) =>
    renderAsync(<ModuleScreen screenName={name} no="NP50001" templateId={611} moduleTypeId={5} productName="启航" />);
  await open(screenName.SERVICE_DETAIL_RAISEACCOUNT);
  expect(dom.queryByText("募集专户")).not.toBeNull();
  // Removes the first screen, so that the second is looked at alone.
  cleanup();
  load.mockResolvedValue({ success: false });
  await open(screenName.SERVICE_DETAIL_PRODUCTATTACHMENT);
  // Here the real screen shows the toast, so its text is found in the DOM.
  expect(dom.queryByText("获取附件内容失败")).not.toBeNull();
});
