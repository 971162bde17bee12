import type { Calendar } from "./calendar";
import type { EducationItem } from "./education";
import { example, firstId } from "./examples";
import { randomOf } from "./random";
import type { Share } from "./shares";
import type { Visit } from "./visits";

/** Enough for three pages. */
const COUNT = 45;

/** Days ago. Before the first one most visitors have looked at something else. */
const sharedOn = [9, 6, 3];

/**
 * The example's adviser has sent one item out several times, and it is watched a lot: by visitors who were known before.
 * One of them opened it and played nothing.
 */
export function seedEducationVisits({ id, title }: EducationItem, earlier: { shares: Share[]; visits: Visit[] }, calendar: Calendar) {
  const random = randomOf("visits of education");
  const adviserId = example.adviser.id;
  const shares = sharedOn.map((days, index): Share => ({
    id: `sh${firstId.share + 90_000 + index}`,
    adviserId,
    time: calendar.daysAgo(days, 9),
    channel: index === 1 ? "SHARE_MOMENTS" : "SHARE_CHAT",
    realm: "TEACH",
    entityId: String(id),
    title,
  }));
  const own = new Set(earlier.shares.filter((share) => share.adviserId === adviserId).map((share) => share.id));
  const looksBefore = earlier.visits.filter(({ shareId, time }) => own.has(shareId) && time < shares[0]!.time);
  const visitors = [...new Set([example.customersVisitor.wechatId, ...looksBefore.map(({ visitorId }) => visitorId)])];
  const visits = Array.from({ length: COUNT }, (_, index): Visit => {
    const share = shares[index % shares.length]!;
    return {
      viewId: firstId.visit + 70_000 + index,
      shareId: share.id,
      visitorId: visitors[index % visitors.length]!,
      time: calendar.after(share.time, random.int(5, 3000) * 60_000),
      seconds: index === 1 ? 0 : random.int(8, 400),
    };
  });
  return { shares, visits };
}
