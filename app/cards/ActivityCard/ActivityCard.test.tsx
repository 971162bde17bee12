/*
 * Checks the card through the text it renders, the colour of its flag and the presses it reports.
 * The text checks compare the whole `textContent`, so they also fail if a part appears twice or in
 * another order.
 */
import { fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import type { Activity } from "@/net/records/Activity";
import { ActivityCard } from "./ActivityCard";

const salon: Activity = { no: "HD1", name: "沙龙", startTime: "2026-12-19 14:00:00", endTime: "2026-12-19 17:00:00", week: "星期六" };

/**
 * Lays the changes over the base record, so each check names just the fields it is about.
 */
const renderText = (changed: Partial<Activity>, isListItem: boolean) =>
  render(<ActivityCard data={{ ...salon, ...changed }} isListItem={isListItem} />).container.textContent;

it("shows the first labels, the day and a complete town in a list", () => {
  // One label more than a list shows, so 丁 must be missing from the expected text. The "-" after
  // the name is the flag of a record without a status text.
  const activityLabelStr = ["甲", "乙", "丙", "丁"];
  expect(renderText({ activityLabelStr, provinceName: "浙江省", cityName: "杭州市" }, true)).toBe(
    "沙龙-甲乙丙2026.12.19 星期六浙江省·杭州市",
  );
  // A province without a city counts as incomplete, and the place is left out altogether.
  expect(renderText({ provinceName: "浙江省" }, true)).toBe("沙龙-2026.12.19 星期六");
  expect(renderText({ provinceName: "上海", cityName: "上海" }, true)).toBe("沙龙-2026.12.19 星期六上海");
});

it("shows all details on the activity's own page", () => {
  const time = "2026.12.19 14:00 至 2026.12.19 17:00";
  expect(renderText({ activityLabelStr: ["甲", "乙", "丙", "丁"], addressStr: "世纪大道", invitePeopleNum: 60 }, false)).toBe(
    `沙龙-甲乙丙丁${time}世纪大道60`,
  );
  // 0 people means no limit here, just like a missing number.
  expect(renderText({ invitePeopleNum: 0, summary: "答疑" }, false)).toBe(`沙龙-${time}不限答疑`);
});

// The progress status decides unless it is missing or 0; then `activityStatus` does. In the first
// row 2 overrules the 1 and gives grey, in the second 0 gives way to the 1 and the flag turns red.
it.each<[status: Partial<Activity>, color: string]>([
  [{ activityProgressStatus: 2, activityStatus: 1 }, "#CCCCCC"],
  [{ activityProgressStatus: 0, activityStatus: 1 }, "#EA3A43"],
  [{ activityStatus: 1 }, "#EA3A43"],
  [{ activityProgressStatus: 1, activityStatus: 3 }, "#EA3A43"],
  [{}, "#CCCCCC"],
])("shows the status of %j in the colour %s", (status, color) => {
  render(<ActivityCard data={{ ...salon, ...status, activityStatusStr: "状态" }} />);
  expect(dom.getByText("状态").style.background).toBe(color);
});

it("can be pressed anywhere in a list, but only on its calendar on the activity's own page", () => {
  const [onPress, onCalendarPress] = [vi.fn<(activity: Activity) => void>(), vi.fn<() => void>()];
  const { rerender } = render(<ActivityCard data={salon} onPress={onPress} />);
  fireEvent.click(dom.getByText("沙龙"));
  rerender(<ActivityCard data={salon} isListItem={false} onPress={onPress} onCalendarPress={onCalendarPress} />);
  fireEvent.click(dom.getByText("沙龙"));
  fireEvent.click(dom.getByRole("button", { name: "添加日历" }));
  // The single `onPress` call comes from the list form. The click on the name after the rerender
  // must add none, though the handler was passed again.
  expect([onPress.mock.calls, onCalendarPress.mock.calls.length]).toEqual([[[salon]], 1]);
});
