import { dayOf } from "../dates";
import type { Adviser } from "./advisers";
import type { Calendar } from "./calendar";
import { example } from "./examples";
import { seededRandom } from "./random";
import type { Share } from "./shares";
import type { Visit } from "./visits";

/** An adviser's praise for a colleague's number of visitors on one day. Repeating it has no effect. */
export interface Praise {
  /** "YYYY-MM-DD". */
  day: string;
  giverId: number;
  receiverId: number;
  time: number;
}

const DAYS = 7;

/** Returns the praises of the last week. The example's adviser has enough of them to fill more than one page of messages. */
export function seedPraises(advisers: Adviser[], shares: Share[], visits: Visit[], calendar: Calendar): Praise[] {
  const random = seededRandom("praises");
  const adviserOf = new Map(shares.map(({ id, adviserId }) => [id, adviserId]));
  const givers = advisers.filter(({ independent, id }) => !independent && id !== example.adviser.id).map(({ id }) => id);

  return Array.from({ length: DAYS }, (_, daysAgo) => {
    const day = dayOf(calendar.daysAgo(daysAgo));
    const visited = new Set(visits.filter(({ time }) => dayOf(time) === day).map(({ shareId }) => adviserOf.get(shareId)!));
    return [...visited].toSorted().flatMap((receiverId) => {
      const first = random.int(0, givers.length - 1);
      const count = receiverId === example.adviser.id ? 4 : random.int(0, 3);
      return Array.from({ length: count }, (_praise, index) => givers[(first + index) % givers.length]!)
        .filter((giverId) => giverId !== receiverId)
        .map((giverId, index) => ({ day, giverId, receiverId, time: calendar.daysAgo(daysAgo, 17 + index, (giverId * 7) % 60) }));
    });
  }).flat();
}
