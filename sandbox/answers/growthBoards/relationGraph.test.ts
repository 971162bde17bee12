// @vitest-environment node
import { beforeEach, expect, it } from "vitest";
import type { GraphInvestor, GraphInvestorDetail } from "@/net/records/GraphInvestor";
import type { Page } from "@/net/records/Page";
import { dayOf } from "../../dates";
import { Platform } from "../../platform/Platform";
import type { BareReply } from "../../platform/replyForms";
import { requestBy } from "../../platform/requestBy";
import { DAY } from "../../seed/calendar";
import { example } from "../../seed/examples";
import { visitorIdsOf } from "../../selectors/visits";
import { relationGraph } from "./relationGraph";

/**
 * These calls name the adviser by `outId`, while shares and visits in the state refer to `id`, so
 * the tests need both.
 */
const { id, outId: advisorId } = example.adviser;
/**
 * Plays the newcomer among the visitors. Where earlier visits of this visitor would disturb a
 * test, they are removed first.
 */
const stranger = 900071;

let platform: Platform;
beforeEach(() => {
  // The tests add and remove visits, so each one starts with a platform of its own.
  platform = new Platform();
});

const by = (page?: { number: number; size: number }) => requestBy(id, platform, page);
/**
 * JavaScript puts keys that are whole numbers first, in ascending order, and "-1" after them as
 * ordinary text. `Object.values` therefore gives the periods from 1 to 180 days and then all time.
 */
const counts = () => relationGraph.getHighValueDayCount!({ advisorId, days: "1,7,30,90,180,-1" }, by()) as Record<string, number>;
const within = (day: number, number = 1) =>
  (relationGraph.getHighValueDay!({ advisorId, day }, by({ number, size: 20 })) as Page<GraphInvestor>).content!;
const behind = (nodeId: string) => relationGraph.getMarketingExpandSubGraphZvkg!({ advisorId, nodeId }, by()) as GraphInvestor[];
const score = () => relationGraph.getMarketingInvestorInfluenceScore!({}, by()) as { score: number; ratio: string };

function addVisit(shareId: string, visitorId: number, time = Date.now()) {
  platform.state.visits.push({ viewId: 899_999, shareId, visitorId, time, seconds: 5 });
}

it("counts the visitors of each period by their last visit, and agrees with the talent board and the list", () => {
  const { state } = platform;
  const { 1: today, 7: week, "-1": all } = counts();
  expect([today, all]).toEqual([visitorIdsOf(state, id, dayOf(Date.now())).length, visitorIdsOf(state, id).length]);
  // A page holds 20 visitors, so 45 visitors would need ceil(45 / 20) = 3 pages. The set of ids
  // below reveals a visitor who is repeated on or missing from the pages.
  const pages = Array.from({ length: Math.ceil(week! / 20) }, (_, index) => within(7, index + 1));
  expect(new Set(pages.flat().map(({ nodeId }) => nodeId)).size).toBe(week);

  // Otherwise a later visit could already place the stranger in the shorter periods, and the added
  // visit would change nothing.
  state.visits = state.visits.filter(({ visitorId }) => visitorId !== stranger);
  const before = Object.values(counts());
  // Lies just outside the last 7 days: today is the first of them, so the period starts at
  // midnight 6 days ago.
  addVisit(example.share.id, stranger, Date.now() - 7 * DAY);
  // The changes for the last 1, 7, 30, 90 and 180 days, and for all time.
  expect(Object.values(counts()).map((count, index) => count - before[index]!)).toEqual([0, 0, 1, 1, 1, 1]);
});

it("lists the visitors who have opened the forwards of another visitor", () => {
  // Relies on a visitor of the last week with exactly three referred visitors. The same number
  // must come back as the length of the list below.
  const referrer = within(7).find(({ touchNum }) => touchNum === 3);
  const friends = behind(referrer!.nodeId);
  expect(friends).toHaveLength(3);

  // A share with a `visitorId` is a forward by that visitor, so whoever opens it counts as brought
  // by them.
  const passedOn = platform.state.shares.find((share) => share.adviserId === id && String(share.visitorId) === referrer!.nodeId)!;
  const { score: before } = score();
  addVisit(passedOn.id, stranger);
  // The visitor opens their own forward, which must not make them one of their own referred
  // visitors.
  addVisit(passedOn.id, passedOn.visitorId!);
  // The stranger has the latest visit and therefore comes first, before the friends in their
  // earlier order.
  expect(behind(referrer!.nodeId).map(({ nodeId }) => nodeId)).toEqual([String(stranger), ...friends.map(({ nodeId }) => nodeId)]);
  expect(score().score).toBeGreaterThan(before);
});

it("returns what a visitor has opened last, and the id that opens the visitor's page", () => {
  addVisit(example.share.id, example.visitor.wechatId);
  // This answer is wrapped in a `BareReply`, so the fields have to be read from its `body`.
  const reply = relationGraph.getMarketingDetail!({ advisorId, investorId: String(example.visitor.wechatId) }, by()) as BareReply;
  const { unionId, nickname, recentVisitTime, recentVisitContent } = reply.body as GraphInvestorDetail;
  expect([unionId, nickname, recentVisitTime!.slice(0, 10)]).toEqual([
    example.visitor.unionid,
    example.visitor.nickName,
    dayOf(Date.now()),
  ]);
  expect(recentVisitContent).toBeTruthy();
  expect(relationGraph.getWechatInfoIdByUnionId!({ unionid: unionId }, by())).toBe(String(example.visitor.wechatId));
});

it("refuses to show an adviser's graph and visitors to colleagues", () => {
  const colleague = requestBy(example.colleague.id, platform);
  expect(() => relationGraph.getHighValueDay!({ advisorId, day: -1 }, colleague)).toThrow("您没有查看该图谱的权限");
  // Without visits the stranger no longer belongs to the adviser, and is refused both by visitor
  // id and by `unionid`.
  platform.state.visits = platform.state.visits.filter(({ visitorId }) => visitorId !== stranger);
  expect(() => behind(String(stranger))).toThrow("访客不存在");
  expect(() => relationGraph.getWechatInfoIdByUnionId!({ unionid: `union${stranger}` }, by())).toThrow("访客不存在");
});
