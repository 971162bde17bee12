// @vitest-environment node
import { expect, it } from "vitest";
import type { Activity } from "@/net/records/Activity";
import type { CalendarReminder } from "@/net/records/CalendarReminder";
import type { RelatedProducts } from "@/net/records/RelatedProducts";
import { dayOf } from "../../dates";
import { mediaAt } from "../../media/mediaAt";
import type { Rows } from "../../platform/replyForms";
import { requestBy } from "../../platform/requestBy";
import { seedActivities } from "../../seed/activities";
import { calendarOf } from "../../seed/calendar";
import { example, firstId } from "../../seed/examples";
import { calendar } from "../calendar";
import { products } from "../products/products";
import { activities } from "./activities";

const { activityNo, unsharedActivityNo, withdrawnActivityNo } = example;
const request = requestBy();
const detailOf = (no: string) => activities.getActivityDetailNew!({ no }, request) as Activity;

it("filters activities by type, name and whether they may be shared, and leaves out withdrawn ones", () => {
  const list = (query: object) => (activities.getActivityList!(query, request) as Rows<Activity>).rows.map(({ no }) => no);
  expect(list({})).toHaveLength(request.state.activities.length - 1);
  expect(list({ typeId: String(firstId.activityType + 1) })).toEqual(["HD140002"]);
  expect(list({ name: "信托" })).toEqual(["HD140003"]);
  expect(list({ shareCfg: 1 })).not.toContain(unsharedActivityNo);
  expect(list({ acNos: [withdrawnActivityNo, activityNo] })).toEqual([activityNo]);
  expect(detailOf(withdrawnActivityNo).releaseStatus).not.toBe(1);
});

it("offers activities on Saturdays, but not on a public holiday", () => {
  const starts = seedActivities(calendarOf(new Date(2026, 11, 22).getTime())).map(({ start }) => dayOf(start));
  expect(starts.slice(0, 4)).toEqual(["2026-12-26", "2027-01-09", "2027-01-16", "2027-01-23"]);
});

it("serves the files of an activity and finds the products that it recommends", () => {
  const { content, fileUrl = [], videoUrl = [], relatedProduct = [] } = detailOf(activityNo);
  expect(content).not.toMatch(/(src|href)="\//);
  const files = [...fileUrl, ...videoUrl].map((file) => mediaAt(request.platform, new URL(file.fileUrl).pathname)?.type);
  expect(files).toEqual(["application/pdf", "video/mp4"]);
  const searchList = relatedProduct.map(({ id: prdId, firstProperty }) => ({ prdId, firstProperty }));
  const { investList, instList, lmList } = products.relatedProductList!({ searchList }, request) as RelatedProducts;
  expect([investList, instList, lmList].map((list) => list!.map(({ prdId }) => prdId))).toEqual([[20001, 50001], [40001], [30001]]);
});

it("lists an activity once in the agenda, on its day", () => {
  const { start } = request.state.activities.find(({ no }) => no === activityNo)!;
  for (const _ of [1, 2]) calendar.addMarketingActivity!({ value: activityNo }, request);
  const entries = calendar.getMyReminder!({ value: dayOf(start) }, request) as CalendarReminder[];
  const noted = entries.filter(({ params }) => params?.no === activityNo);
  expect(noted).toMatchObject([{ reminderTypeStr: "市场活动提醒", reminderDate: start }]);
  expect(() => calendar.addMarketingActivity!({ value: withdrawnActivityNo }, request)).toThrow("活动已取消");
});
