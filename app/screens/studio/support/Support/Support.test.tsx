/*
 * Renders the support screen first with two desks and then with none. `call` and `pushModal` are
 * replaced on the prototype, because the instance exists only once the screen renders.
 */
import { cleanup, fireEvent, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { screenName } from "@/common";
import { api } from "@/net/api";
import { renderAsync } from "@tests/support/screens";
import { Support } from "./Support";

it("dials a desk's number unchanged, and opens the questions even if there are no desks", async () => {
  const desk = { deptName: "技术支持", mobile: "021-58001103" };
  const load = vi.spyOn(api, "getListSupport").mockResolvedValue({ success: true, data: [desk, { deptName: "夜间值班", mobile: "" }] });
  const call = vi.spyOn(Support.prototype, "call").mockReturnValue();
  const open = vi.spyOn(Support.prototype, "pushModal").mockReturnValue();
  await renderAsync(<Support />);
  fireEvent.click(dom.getByRole("button", { name: /技术支持/ }));
  expect(call.mock.calls).toEqual([["021-58001103"]]);
  expect(dom.queryByRole("button", { name: /夜间值班/ })).toBeNull();

  // Removes the first screen, so that the queries below can only find the second.
  cleanup();
  // An empty array is truthy, so it passes the screen's check for missing desks and the questions
  // still appear.
  load.mockResolvedValue({ success: true, data: [] });
  await renderAsync(<Support />);
  dom.getByText("联系远程坐席");
  fireEvent.click(dom.getByRole("button", { name: "常见问题" }));
  expect(open.mock.calls).toEqual([[screenName.STUDIO_SUPPORT_QUESTION_LIST]]);
});
