import type { statistics as calls } from "@/net/calls/statistics";
import type { ClueSource, DailyCounts, Period } from "@/net/records/MarketingStatistics";
import { dayOf, daysBetween } from "../dates";
import { refuse } from "../platform/Refusal";
import { DAY } from "../seed/calendar";
import { visitorForwardsOf, ownSharesOf, sharedSubject } from "../selectors/shares";
import { allVisitorsOf } from "../selectors/visitors";
import { visitorIdsIn, visitorIdsOf, groupVisits, visitsOf } from "../selectors/visits";
import { answersFor } from "./answersFor";

export const statistics = answersFor<typeof calls>({
  getStatisticToday(_sent, { state, adviser: { id } }) {
    const today = dayOf(Date.now());
    return {
      receiverNumber: visitorIdsOf(state, id, today).length,
      totalReceiverNumber: visitorIdsOf(state, id).length,
      shareSelfNumber: ownSharesOf(state, id, today).length,
      totalShareSelfNumber: ownSharesOf(state, id).length,
      shareOtherNumber: visitorForwardsOf(state, id, today).length,
      totalShareOtherNumber: visitorForwardsOf(state, id).length,
    };
  },

  /** Counts each visitor once a day. */
  getStatisticTrendReceiver(period, { state, adviser }) {
    const visits = groupVisits(visitsOf(state, adviser.id), ({ time, visitorId }) => `${dayOf(time)} ${visitorId}`);
    return countByDay(
      period,
      [...visits.values()].map((ofOne) => ofOne[0]!),
    );
  },

  getStatisticTrendShareSelf: (period, { state, adviser }) => countByDay(period, ownSharesOf(state, adviser.id)),
  getStatisticTrendShareOther: (period, { state, adviser }) => countByDay(period, visitorForwardsOf(state, adviser.id)),

  getStatisticInVestor: (period, { state, adviser }) =>
    countByDay(
      period,
      allVisitorsOf(state, adviser.id).map(({ visits }) => visits[0]!),
    ),

  getStatisticClue(period, { state, adviser }): ClueSource[] {
    const { startDate, endDate } = readPeriod(period);
    const realms = new Map(state.shares.map((share) => [share.id, sharedSubject(share).realm]));
    const visits = visitsOf(state, adviser.id).filter(({ time }) => startDate <= dayOf(time) && dayOf(time) <= endDate);
    return [...groupVisits(visits, ({ shareId }) => realms.get(shareId)!)].map(([realm, own]) => ({
      realm,
      accessCount: own.length,
      userCount: visitorIdsIn(own).length,
    }));
  },
});

/** Counts the events of each day in the period. Days without events have a 0. */
function countByDay(period: Partial<Period>, events: { time: number }[]): DailyCounts {
  const { startDate, endDate } = readPeriod(period);
  const counts = new Map(daysBetween(startDate, endDate).map((day) => [day, 0]));
  for (const day of events.map(({ time }) => dayOf(time))) if (counts.has(day)) counts.set(day, counts.get(day)! + 1);
  return Object.fromEntries(counts);
}

/** The earliest day that can be chosen in the app. */
const FIRST_DAY = "1990-01-01";
function readPeriod({ startDate = "", endDate = "" }: Partial<Period>): Period {
  // Allows tomorrow's date, because phones east of China may already have it.
  const last = dayOf(Date.now() + DAY);
  const isDay = (text: string) => /^\d{4}-\d\d-\d\d$/.test(text) && FIRST_DAY <= text && text <= last;
  return isDay(startDate) && isDay(endDate) ? { startDate, endDate } : refuse("统计时间段有误");
}
