import { cleanup, fireEvent, render, screen } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import type { CardAction } from "@/cards/subscription/CardAction";
import { api, global, screenName } from "@/common";
import type { User } from "@/common/User";
import { cardConfig } from "../../engine/CardConfig";
import { cardPage } from "../../engine/CardPage";
import { SopOverviewCard } from "./SopOverviewCard";

const dispatch = vi.fn<(action: CardAction) => Promise<[]>>(async () => []);

async function show(user: Partial<User> = {}) {
  const page = cardPage({ user: user as User, token: "t" }, { dispatch }, "");
  const Performance = SopOverviewCard(cardConfig({ name: "SopOverview" }), page);
  render(<Performance />);
  await screen.findByText("234.57");
  return screen.getAllByRole("button").map(({ textContent }) => /^\D+/.exec(textContent)?.[0]);
}

const pushed = (name: string, props: object) => ({ type: "PUSH_MODAL", data: expect.objectContaining({ screen: name, props }) });

beforeEach(() => {
  dispatch.mockClear();
  global.appSystemVersion = 1;
  const month = { statisticsMonth: "2026-03", signFinishNum: 2_345_678 };
  vi.spyOn(api, "getPerformanceHistory").mockResolvedValue({ success: true, data: [month] });
});

it("shows the figures that the enterprise's edition and the adviser's contract include", async () => {
  expect(await show()).toEqual(["更多", "本月签约", "本月业绩", "签约完成率", "业绩完成率"]);
  cleanup();
  expect(await show({ independent: 1 })).toEqual(["更多", "本月签约", "本月业绩"]);
  cleanup();
  global.appSystemVersion = 3;
  expect(await show()).toEqual(["更多", "本月签约"]);
});

it("opens the month's contracts, and the performance of the current month", async () => {
  await show();
  fireEvent.click(screen.getByRole("button", { name: /签约完成率/ }));
  const signed = expect.objectContaining({ month: true, param: { isAll: 0, status: 3 } });
  expect(dispatch).toHaveBeenCalledWith(pushed(screenName.STUDIO_APPOINT, signed));

  const loadMonth = vi.spyOn(api, "getCurrentStatisticMonth").mockResolvedValue({ success: false, msg: "服务繁忙" });
  fireEvent.click(screen.getByRole("button", { name: /本月业绩/ }));
  await vi.waitFor(() => expect(dispatch).toHaveBeenCalledWith({ type: "SHOW_TOAST", data: { msg: "服务繁忙" } }));
  loadMonth.mockResolvedValue({ success: true, data: { statisticMonth: "2026-04" } });
  fireEvent.click(screen.getByRole("button", { name: /业绩完成率/ }));
  const month = { statisticsMonth: "2026-04", title: "本月" };
  await vi.waitFor(() => expect(dispatch).toHaveBeenCalledWith(pushed(screenName.PERFORMANCE_LIST, month)));
});
