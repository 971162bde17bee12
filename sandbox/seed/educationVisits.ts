import type { Calendar } from "./calendar";
import type { EducationItem } from "./education";
import { example, firstId } from "./examples";
import { seededRandom } from "./random";
import type { Share } from "./shares";
import type { Visit } from "./visits";

/** The number of visits, enough for three pages. */
const COUNT = 45;

const { educationVideo, withdrawnEducation } = example;

/** The items that the example's adviser has shared, and how many days ago. */
const sent = [
  [educationVideo, 3],
  [educationVideo, 6],
  [educationVideo, 9],
  [withdrawnEducation, 8],
] as const;

/**
 * Creates many visits to one item by visitors of earlier shares, one of whom has played nothing. Another item was visited once
 * before it was withdrawn.
 */
export function seedEducationVisits(education: EducationItem[], earlier: { shares: Share[]; visits: Visit[] }, calendar: Calendar) {
  const random = seededRandom("visits of education");
  const adviserId = example.adviser.id;
  const itemWith = (id: number) => education.find((item) => item.id === id)!;
  const shares = sent.map(([{ id }, days], index): Share => ({
    id: `sh${firstId.share + 90_000 + index}`,
    adviserId,
    time: calendar.daysAgo(days, 9),
    channel: index === 1 ? "SHARE_MOMENTS" : "SHARE_CHAT",
    realm: "TEACH",
    entityId: String(id),
    title: itemWith(id).title,
  }));
  const own = new Set(earlier.shares.filter((share) => share.adviserId === adviserId).map(({ id }) => id));
  const start = Math.min(...shares.map(({ time }) => time));
  const earlierVisits = earlier.visits.filter(({ shareId, time }) => own.has(shareId) && time < start);
  const visitors = [...new Set([example.customersVisitor.wechatId, ...earlierVisits.map(({ visitorId }) => visitorId)])];
  const visits = Array.from({ length: COUNT + 1 }, (_, index): Visit => {
    const place = index === COUNT ? 3 : index % 3;
    const [{ id }, days] = sent[place]!;
    return {
      viewId: firstId.visit + 70_000 + index,
      shareId: shares[place]!.id,
      visitorId: visitors[index % visitors.length]!,
      time: calendar.daysAgo(days - random.int(0, 2), random.int(10, 22), random.int(0, 59)),
      seconds: index === 3 ? 0 : random.int(8, itemWith(id).recording!.seconds),
    };
  });
  return { shares, visits };
}
