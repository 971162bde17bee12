import type { Calendar } from "./calendar";
import type { ChatLine } from "./Chat";

/** In stored texts it stands for the address by which the reader knows the enterprise's pages. */
export const pagesAddress = "https://pages.tavix.example";

/** The account under which the service itself speaks. */
export const serviceAccount = "@TIM#SYSTEM";

type Said = Omit<ChatLine, "id" | "time">;

/**
 * What was said in one go, a line each minute. Nothing was said today, which may be no more than an hour old, and
 * the words fit every day of the week.
 */
export type Talk = { at: [daysAgo: number, hour: number, minute: number]; lines: Said[] }[];

export const by =
  (from: string) =>
  (text: string): Said => ({ from, text });

export const notice = (text: string): Said => ({ text });

export const linesOf = (talk: Talk, { daysAgo }: Calendar): Omit<ChatLine, "id">[] =>
  talk.flatMap(({ at: [days, hour, minute], lines }) =>
    lines.map((line, index) => ({ ...line, time: daysAgo(days, hour, minute + index) })),
  );
