import dayjs from "dayjs";
import { DAY, type Calendar } from "./calendar";
import { example, firstId } from "./examples";
import { seededRandom } from "./random";
import type { Share } from "./shares";
import type { Visitor } from "./visitors";

/** A visitor's view of a shared page. */
export interface Visit {
  viewId: number;
  shareId: string;
  visitorId: number;
  time: number;
  seconds: number;
}

export function seedVisits(shares: Share[], visitors: Visitor[], calendar: Calendar): Visit[] {
  const random = seededRandom("visits");
  const randomVisits = shares.flatMap((share) =>
    Array.from({ length: random.int(1, 5) }, () => {
      // Half of the visits are on the day of the share, so that today has visitors, too.
      const later = random.chance(0.5) ? 0 : random.int(1, 6) * DAY;
      const delay = random.int(1, 60) * 60_000;
      const lateTime = calendar.after(share.time, later + delay);
      const isAtNight = new Date(lateTime).getHours() < 7 && dayjs(lateTime).isBefore(calendar.now, "day");
      const time = isAtNight ? calendar.after(share.time, delay) : lateTime;
      return { shareId: share.id, visitorId: random.pick(visitors).id, time, seconds: random.int(3, 400) };
    }),
  );
  // Adds a visit for each forward, because visitors open a share before they forward it.
  const visitsBeforeForwards = shares.flatMap(({ from, visitorId, time }) =>
    from && visitorId ? [{ shareId: from, visitorId, time, seconds: 90 }] : [],
  );
  return [...visitsBeforeForwards, ...randomVisits, ...visitsOfCustomer(shares, calendar)]
    .toSorted((a, b) => a.time - b.time)
    .map((visit, index) => ({ viewId: firstId.visit + index, ...visit }));
}

/** Returns the many visits of the example's customer: two pages, with several on some days. */
function visitsOfCustomer(shares: Share[], calendar: Calendar): Omit<Visit, "viewId">[] {
  const random = seededRandom("visits of a customer");
  return shares
    .filter(({ adviserId }) => adviserId === example.adviser.id && random.chance(0.5))
    .map(({ id: shareId, time }) => ({
      shareId,
      visitorId: example.customersVisitor.wechatId,
      time: calendar.after(time, random.int(1, 90) * 60_000),
      seconds: random.int(3, 900),
    }));
}
