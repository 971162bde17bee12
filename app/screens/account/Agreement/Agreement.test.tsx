/*
 * Checks that a failed load offers a retry, and that a successful reply with empty content doesn't
 * offer one again.
 */
import { screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { api } from "@/net/api";
import { press, renderAsync } from "@tests/support/screens";
import { Agreement } from "./Agreement";

it("can be loaded again after a failure, but not if the enterprise has no agreement", async () => {
  const load = vi.spyOn(api, "getAgreementDetail").mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  // Applies once the queued failure above has been used up.
  load.mockResolvedValue({ success: true, data: { content: "" } });
  await renderAsync(<Agreement />);
  await press(/点击重试/);
  expect(dom.queryByText(/点击重试/)).toBeNull();
});
