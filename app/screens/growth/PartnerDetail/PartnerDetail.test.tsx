/*
 * Follows the partner screen from a failed load through a retry to the loaded details. The steps
 * build on each other in a single test, so their order matters.
 */
import { fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { screenName } from "@/common";
import { api } from "@/net/api";
import { press, spaceOutTaps } from "@tests/support/screens";
import { PartnerDetail } from "./PartnerDetail";

it("shows the name first, then the details, and opens the reservations even if the details can't be loaded", async () => {
  spaceOutTaps();
  // Only the first request fails. The reply for the retry is set further down.
  const ask = vi.spyOn(api, "getMyIfaDetail").mockResolvedValueOnce({ success: false, msg: "服务繁忙" });
  const push = vi.spyOn(PartnerDetail.prototype, "pushModal").mockReturnValue();
  render(<PartnerDetail id="7" name="周明远" />);
  dom.getByRole("heading", { name: "周明远" });
  await dom.findByText("服务繁忙");
  fireEvent.click(dom.getByText("累计签约金额"));
  // The screen was opened with the id "7" as text, but the reservations must get the number 7.
  expect(push.mock.lastCall).toMatchObject([screenName.STUDIO_APPOINT, { param: { value: 7 } }]);
  push.mockClear();

  ask.mockResolvedValue({ success: true, data: { id: 7, name: "周明远", sourceStr: "合作邀请", cooperationDate: "2026-09-08 10:00:00" } });
  await press(dom.getByText("点击重试"));
  for (const text of ["0万元", "合作邀请", "2026-09-08"]) dom.getByText(text);
  // Presses all three rows, but expects one opened screen: only the amount reacts.
  for (const row of ["来源", "合作时间", "累计签约金额"]) fireEvent.click(dom.getByText(row));
  const opening = { api: api.myIfaReservationDetail, param: { value: 7 }, showMiniBar: false, isInvatations: true };
  expect(push.mock.calls).toEqual([[screenName.STUDIO_APPOINT, expect.objectContaining(opening)]]);
});
