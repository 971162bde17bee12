import { autoConvertTime, StringFormat } from "@/common/displayText";
import { safeParse } from "@/common/safeParse";
import type { DateValue } from "@/net/records/DateValue";

/** What the screens of investor education say of an item, whatever the server has sent. */
export const educationTexts = {
  /** "01:05", and nothing where the length isn't known. */
  duration(seconds: number | undefined): string {
    const known = safeParse.number(seconds);
    return known === undefined ? "" : autoConvertTime(known);
  },

  /** How long somebody has watched. */
  played: (seconds: number | undefined): string => (safeParse.number(seconds) ? autoConvertTime(seconds!, true) : "未播放"),

  /** The day, without the year in this year. */
  updated: (time: DateValue | undefined): string => StringFormat.yearFormat(time) ?? "-",

  /** The same day as "12月24日". */
  updatedInWords(time: DateValue | undefined): string {
    const [day, month, year] = StringFormat.yearFormat(time)?.split("-").toReversed() ?? [];
    return day ? `${year ? `${year}年` : ""}${month}月${day}日` : "-";
  },

  visits: (count: number | undefined): string => `${safeParse.number(count) ?? 0}人观看`,
  favours: (count: number | undefined): string => `${safeParse.number(count) ?? 0}人`,
};
