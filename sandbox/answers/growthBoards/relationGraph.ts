import dayjs from "dayjs";
import { enumType } from "@/common/enumType";
import type { growthBoards as calls } from "@/net/calls/growthBoards";
import type { GraphInvestor, GraphInvestorDetail } from "@/net/records/GraphInvestor";
import { dateTimeText } from "../../dates";
import { refuse } from "../../platform/Refusal";
import { BareReply } from "../../platform/replyForms";
import type { RequestContext } from "../../platform/RequestContext";
import type { State } from "../../seed";
import { type VisitorWithVisits, groupByVisitor, visitsTo, visitorIdsIn, visitsOf } from "../../selectors/visits";
import { answersFor } from "../answersFor";
import { ownVisitor } from "../visitors/ownVisitor";

/** The graph of an adviser's visitors. `nodeId` and `investorId` are the ids of visitors here. */
export const relationGraph = answersFor<typeof calls>({
  getHighValueDayCount({ advisorId, days = "" }, request) {
    const { state, adviser } = ownGraph(advisorId, request);
    return Object.fromEntries(days.split(",").map((day) => [day, visitorsWithin(state, adviser.id, Number(day)).length]));
  },

  /** The visitor who has brought the most others is first. */
  getHighValueDay({ advisorId, day }, request) {
    const { state, adviser } = ownGraph(advisorId, request);
    const investors = visitorsWithin(state, adviser.id, Number(day)).map((guest) => investorOf(guest, request));
    return request.contentPage(investors.toSorted((a, b) => b.touchNum - a.touchNum));
  },

  getMarketingExpandSubGraphZvkg({ advisorId, nodeId }, request) {
    const { state, adviser } = ownGraph(advisorId, request);
    const { visitor } = ownVisitor(request, nodeId);
    return visitorsReferredBy(state, adviser.id, visitor.id).map((guest) => investorOf(guest, request));
  },

  getMarketingDetail({ advisorId, investorId }, request) {
    const { state } = ownGraph(advisorId, request);
    const guest = ownVisitor(request, investorId);
    const { unionid, nickName, sex, location } = guest.visitor;
    const { shareId, time } = guest.visits.at(-1)!;
    const { realm, title } = state.shares.find(({ id }) => id === shareId)!;
    return new BareReply({
      ...investorOf(guest, request),
      unionId: unionid,
      nickname: nickName,
      gender: sex,
      address: location,
      recentVisitTime: dateTimeText(time),
      recentVisitContent: title || enumType.TrackType[realm],
    } satisfies GraphInvestorDetail);
  },

  getWechatInfoIdByUnionId({ unionid }, request) {
    const known = request.state.visitors.find((visitor) => visitor.unionid === unionid);
    return String(ownVisitor(request, known?.id).visitor.id);
  },

  getMarketingInvestorInfluenceScore: (_sent, { state, adviser }) => ({
    score: influenceOf(state, adviser.id),
    ratio: `${influenceRank(state, adviser.id)}%`,
  }),
});

const ownGraph = (advisorId: unknown, request: RequestContext): RequestContext =>
  advisorId === request.adviser.outId ? request : refuse("您没有查看该图谱的权限");

const investorOf = ({ visitor }: VisitorWithVisits, request: RequestContext) =>
  ({
    nodeId: String(visitor.id),
    avatar: request.picture(visitor.picture),
    touchNum: visitorsReferredBy(request.state, request.adviser.id, visitor.id).length,
  }) satisfies GraphInvestor;

/** Returns the visitors of the last `days` days including today, or all of them for -1. The latest visitor is first. */
function visitorsWithin(state: State, adviserId: number, days: number): VisitorWithVisits[] {
  const today = dayjs().startOf("day");
  const start = days < 0 ? 0 : today.subtract(days - 1, "day").valueOf();
  const visits = visitsOf(state, adviserId).filter(({ time }) => time >= start);
  return groupByVisitor(state, visits);
}

/** Returns the visitors who have opened the adviser's shares through a forward by the visitor `visitorId`. */
function visitorsReferredBy(state: State, adviserId: number, visitorId: number): VisitorWithVisits[] {
  const passedOn = state.shares.filter((share) => share.adviserId === adviserId && share.visitorId === visitorId);
  return groupByVisitor(state, visitsTo(state, passedOn)).filter(({ visitor }) => visitor.id !== visitorId);
}

/** Returns the number of an adviser's visitors plus the number of their visits. */
function influenceOf(state: State, adviserId: number): number {
  const visits = visitsOf(state, adviserId);
  return visitorIdsIn(visits).length + visits.length;
}

/** Returns the percentage of colleagues with less influence. Only the adviser ahead of all others gets 100. */
function influenceRank(state: State, adviserId: number): number {
  const colleagues = state.advisers.filter(({ id, independent }) => id !== adviserId && !independent);
  const own = influenceOf(state, adviserId);
  return Math.floor((100 * colleagues.filter(({ id }) => influenceOf(state, id) < own).length) / colleagues.length);
}
