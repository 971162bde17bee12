/*
 * Takes the screen from a failed first load through a retry to the two buttons of a month, and
 * compares the parameters with which each opens the next screen.
 */
import { fireEvent, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { screenName } from "@/common";
import { api } from "@/net/api";
import { renderAsync, press } from "@tests/support/screens";
import { ConsultFees } from "./ConsultFees";

it("shows the totals and the months, and opens the earned and the paid fees of a month", async () => {
  const months = [{ statisticsMonth: "2019-05", commission: "61,000.00", paid: 0 }];
  // Only the first call fails, so it is the retry that fills in the totals.
  vi.spyOn(api, "getCommissionList")
    .mockResolvedValueOnce({ success: false, msg: "服务繁忙" })
    .mockResolvedValue({ success: true, data: { paidCommission: "1.00", totalCommission: "2.00", rows: months } });
  const push = vi.spyOn(ConsultFees.prototype, "pushModal").mockReturnValue();
  await renderAsync(<ConsultFees />);
  // The totals stay on the page after a failure, with a dash for each missing sum.
  expect(dom.getAllByRole("definition").map(({ textContent }) => textContent)).toEqual(["-", "-"]);
  await press(/点击重试/);
  expect(dom.getAllByRole("definition").map(({ textContent }) => textContent)).toEqual(["1.00", "2.00"]);
  dom.getByText("2019年05月");
  // The paid sum is the number 0 and must appear as "0", not as missing.
  for (const name of ["应结咨询服务费 61,000.00", "已结咨询服务费 0"]) fireEvent.click(dom.getByRole("button", { name }));
  expect(push.mock.calls).toEqual([
    [screenName.CONSULT_MONTH, { title: "2019年05月应结费用", statisticsMonth: "2019-05", paid: 1 }],
    [screenName.CONSULT_MONTH, { title: "2019年05月已结费用", statisticsMonth: "2019-05", paid: 2 }],
  ]);
});
