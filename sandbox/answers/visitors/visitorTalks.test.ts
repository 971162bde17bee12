// @vitest-environment node
import { expect, it } from "vitest";
import type { ClueTracking } from "@/net/records/Clue";
import type { Page } from "@/net/records/Page";
import { marketingTimeText } from "../../dates";
import { Platform } from "../../platform/Platform";
import { requestBy } from "../../platform/requestBy";
import { DAY } from "../../seed/calendar";
import { example } from "../../seed/examples";
import { visitorTalks } from "./visitorTalks";

it("shows an adviser's notes on a visitor only to her, newest first", () => {
  const platform = new Platform();
  const investorId = String(example.visitor.wechatId);
  const talksOf = ({ id }: { id: number }) =>
    (visitorTalks.getTrackingList!({ investorId }, requestBy(id, platform)) as Page<ClueTracking>).content!;
  const note = (description: string, timeNotified: string | null = null) =>
    visitorTalks.addClueInvestorTracking!(
      { timeNotified, tracking: { investorId, status: "PUBLISHED", description } },
      requestBy(example.adviser.id, platform),
    );
  const [own, colleagues] = [talksOf(example.adviser), talksOf(example.colleague)];
  const tomorrow = marketingTimeText(Date.now() + DAY);
  note("下周三到访", tomorrow);
  expect(talksOf(example.adviser)).toEqual([
    { description: "下周三到访", timeNotified: tomorrow, timeCreated: expect.any(String) },
    ...own,
  ]);
  expect(talksOf(example.colleague)).toEqual(colleagues);
  expect(() => note("")).toThrow("请输入沟通内容");
  expect(() => note("到访", "明天")).toThrow("提醒时间有误");
  expect(() => note("到访", "2026-03-11T09:00:00")).toThrow("不能早于今天");
});
