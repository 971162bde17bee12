import { DateX } from "@/common";
import type { HeadlineItem } from "@/net/records/Headline";

const numbers = Array.from("❶❷❸❹❺❻❼❽❾❿⓫⓬⓭⓮⓯⓰⓱⓲⓳⓴");

/** The overview as the text of a post: the day, then a numbered line for each item. */
export const overviewText = (items: readonly HeadlineItem[]): string =>
  [
    `${new DateX().format("MM月DD日")} 一眼打尽全球财经 \n`,
    ...items.map((item, index) => `${numbers[index] ?? index + 1}${item.title ?? ""}\n`),
  ].join("");
