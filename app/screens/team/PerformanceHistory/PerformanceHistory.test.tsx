/*
 * Renders the history with one mocked month and clicks both of its results, then compares the
 * screens that were pushed and their params.
 */
import { fireEvent, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { screenName } from "@/common";
import { api } from "@/net/api";
import { renderAsync } from "@tests/support/screens";
import { PerformanceHistory } from "./PerformanceHistory";

it("opens a month's contracts and their performance", async () => {
  // There is no `performanceFinishRate` here, which is why the second button's name ends in
  // "完成率-".
  const month = { statisticsMonth: "2019-05", signFinish: "674万元", signFinishRate: "84.25%", performanceFinish: "632万元" };
  vi.spyOn(api, "getPerformanceHistory").mockResolvedValue({ success: true, data: [month] });
  // The stub only records the calls, so both buttons can be clicked on the same rendered screen.
  const push = vi.spyOn(PerformanceHistory.prototype, "pushModal").mockReturnValue();
  await renderAsync(<PerformanceHistory />);
  for (const name of ["674万元 完成率84.25%", "632万元 完成率-"]) fireEvent.click(dom.getByRole("button", { name }));
  expect(push.mock.calls).toEqual([
    [
      screenName.STUDIO_APPOINT,
      expect.objectContaining({ title: "2019年05月已签约", param: { isAll: 0, status: 3, ym: "201905" }, showMiniBar: false }),
    ],
    [screenName.PERFORMANCE_LIST, { statisticsMonth: "2019-05", title: "2019年05月" }],
  ]);
});
