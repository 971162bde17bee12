import { convertDate } from "@/common";
import type { HeadlineItem } from "@/net/records/Headline";

const numbers = Array.from("❶❷❸❹❺❻❼❽❾❿⓫⓬⓭⓮⓯⓰⓱⓲⓳⓴");

/**
 * Returns the overview as the text of a post: the day of the paper, then a numbered line for each item. `day` has the form
 * "YYYY-MM-DD".
 */
export const overviewText = (items: readonly HeadlineItem[], day: string): string =>
  [
    `${convertDate(day, "MMDD")} 一眼打尽全球财经 \n`,
    ...items.map((item, index) => `${numbers[index] ?? index + 1}${item.title ?? ""}\n`),
  ].join("");
