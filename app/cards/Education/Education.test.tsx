/*
 * Checks the texts of three cards that show courses and visits to them. The cards are rendered
 * without a server, and the text of the whole container is compared, so a part that should be
 * hidden would also fail a test.
 */
import { render } from "@testing-library/react";
import { expect, it } from "vitest";
import { chinaDay } from "@/common/serverTime";
import type { EducationCourse, EducationVisitRecord } from "@/net/records/EducationCourse";
import { EducationHomeItem } from "../EducationHomeItem/EducationHomeItem";
import { EducationRecord } from "../EducationRecord/EducationRecord";
import { Education } from "./Education";

/**
 * Taken from the clock, because the card leaves out the year for a date in the current one: a
 * fixed year would break the first case later.
 */
const thisYear = chinaDay().slice(0, 4);

it.each<[course: Partial<EducationCourse>, text: string]>([
  [{ title: "养老金", speakerName: "林晓雯", courseUpdateTime: `${thisYear}-03-07 10:00:00` }, "林晓雯养老金03-07更新"],
  [{ title: "养老金", speakerAvatar: "/a.png", courseUpdateTime: "2020-03-07 10:00:00" }, "养老金2020-03-07更新"],
  [{ summary: "简介" }, "简介"],
])("shows the course %j", (course, text) => {
  expect(render(<Education data={{ id: 1, ...course }} onPress={() => {}} />).container.textContent).toBe(text);
});

it("shows 0 viewers if the number is missing", () => {
  expect(render(<EducationHomeItem data={{ id: 1, title: "养老金" }} onPress={() => {}} />).container.textContent).toBe("养老金0人观看");
});

// 3725 seconds are 1 hour, 2 minutes and 5 seconds, so "01:02:05"; 75 seconds stay below an hour
// and give "01:15". Without a name its line is left out, but a missing time still shows "-".
it.each<[visit: EducationVisitRecord, text: string]>([
  [
    { investorName: "王建国", visitTime: "2026-12-01 20:15:30", playDuration: 3725 },
    "客户姓名: 王建国访问时间: 2026-12-01 20:15播放时长: 01:02:05",
  ],
  [{ playDuration: 75 }, "访问时间: -播放时长: 01:15"],
])("shows the visit %j", (visit, text) => {
  expect(render(<EducationRecord data={visit} index={0} />).container.textContent).toBe(text);
});
