import { DateX, asString } from "@/common";

/** "03月07日 | 星期四": the day that is written there, in whatever time zone. */
export function paperDay(time?: string): string {
  const [date] = (asString(time) ?? "").split("T");
  const day = new DateX(`${date} 00:00:00`);
  if (Number.isNaN(day.$timestamp)) return "";
  return `${day.format("MM月DD日")} | 星期${"日一二三四五六"[day.$parse.day]}`;
}
