import type { Calendar } from "./calendar";
import type { ChatLine } from "./Chat";

/**
 * Stands for the address of the enterprise's pages in stored texts. Each reader gets the address under which their phone
 * reaches these pages.
 */
export const pagesAddress = "https://pages.tavix.example";

/** The account that sends the messages of the service itself. */
export const serviceAccount = "@TIM#SYSTEM";

type Said = Omit<ChatLine, "id" | "time">;

/**
 * The lines of a chat, in groups with the time of their first line. Each further line is a minute later. `workdaysAgo` is
 * at least 1, because today the time may still be to come.
 */
export type ChatScript = { at: [workdaysAgo: number, hour: number, minute: number]; lines: Said[] }[];

export const by =
  (from: string) =>
  (text: string): Said => ({ from, text });

export const notice = (text: string): Said => ({ text });

export const linesOf = (script: ChatScript, { workdaysAgo }: Calendar): Omit<ChatLine, "id">[] =>
  script.flatMap(({ at: [days, hour, minute], lines }) =>
    lines.map((line, index) => ({ ...line, time: workdaysAgo(days, hour, minute + index) })),
  );
