import { autoConvertTime, StringFormat } from "@/common/displayText";
import { asNumber } from "@/common/outsideValues";
import type { DateValue } from "@/net/records/DateValue";

/** Formats the values of a course. The server may send none, or values of another type. */
export const educationTexts = {
  /** Returns for example "01:05", or an empty text if the length is unknown. */
  duration(seconds: number | undefined): string {
    const known = asNumber(seconds);
    return known === undefined ? "" : autoConvertTime(known);
  },

  /** Returns how long a visitor has watched, such as "01分15秒". */
  played: (seconds: number | undefined): string => (asNumber(seconds) ? autoConvertTime(seconds!, true) : "未播放"),

  /** Returns the day. Leaves out the current year. */
  updated: (time: DateValue | undefined): string => StringFormat.yearFormat(time) ?? "-",

  /** Returns the day in words, such as "12月24日". */
  updatedInWords(time: DateValue | undefined): string {
    const [day, month, year] = StringFormat.yearFormat(time)?.split("-").toReversed() ?? [];
    return day ? `${year ? `${year}年` : ""}${month}月${day}日` : "-";
  },

  visits: (count: number | undefined): string => `${asNumber(count) ?? 0}人观看`,
  favours: (count: number | undefined): string => `${asNumber(count) ?? 0}人`,
};
