import { DateX } from "../DateX";
import { chinaDay, parseServerTime, type ServerTime } from "../serverTime";

const minute = 60_000;
const hour = 60 * minute;
const day = 24 * hour;

/**
 * Returns "5分钟前" or "3小时前", and the date if the time is a day or more ago. Returns undefined for a time in the future,
 * which means that the phone's clock is slow or the record is wrong.
 */
function relativeTime(time: ServerTime): string | undefined {
  const age = Date.now() - parseServerTime(time).getTime();
  if (age < 0) return undefined;
  if (age >= day) return convertDate(time, "mmdd");
  if (age >= hour) return `${Math.floor(age / hour)}小时前`;
  return `${Math.max(1, Math.floor(age / minute))}分钟前`;
}

const patterns = {
  yyyymmdd: "YYYY-MM-DD",
  mmdd: "MM-DD",
  MMDD: "MM月DD日",
  hhmm: "HH:mm",
  yyyymmddhhmm: "YYYY-MM-DD HH:mm",
  yyyymmddhhmmss: "YYYY-MM-DD HH:mm:ss",
  mmddhhmm: "MM-DD HH:mm",
  yyyymm: "YYYYMM",
  cnyyyymm: "YYYY年MM月",
  cnmmddhh: "MM月DD日HH点",
  cnmmddhhmm: "MM月DD日 HH:mm",
  cnyyyymmdd: "YYYY年MM月DD日",
  cnyyyymmddhhmm: "YYYY年MM月DD日 HH:mm",
  "mm/dd hhmm": "MM/DD HH:mm",
  "yyyy/mm/dd": "YYYY/MM/DD",
  "yyyy/mm/dd hhmm": "YYYY/MM/DD HH:mm",
  "yyyy/mm/dd hhmmss": "YYYY/MM/DD HH:mm:ss",
  "yyyy.mm.dd": "YYYY.MM.DD",
  "yyyy.mm.dd hhmm": "YYYY.MM.DD HH:mm",
};

/** Formats a time of the server with the pattern `kind`. "cnhhmm" returns how long ago it was. */
export function convertDate(text: ServerTime, kind: keyof typeof patterns | "cnhhmm"): string | undefined {
  const time = new DateX(text ?? "");
  if (Number.isNaN(time.$timestamp)) return undefined;
  return kind === "cnhhmm" ? relativeTime(text) : time.format(patterns[kind]);
}

/** Returns a day in the phone's time zone as "YYYY-MM-DD". Such texts can be compared like numbers. */
export const dayText = (time: number | Date = Date.now()): string => new DateX(time.valueOf()).format("YYYY-MM-DD");

/**
 * Returns today's date on the phone and in China. When either changes, times on the screen may have to be formatted again, because
 * those of the server are in China's time.
 */
export const localAndChinaDay = (): string => `${dayText()} ${chinaDay()}`;

/** Returns today's date in the zone that a time is shown in: China's for the server's texts, the phone's for all others. */
const todayFor = (time: ServerTime): string => (typeof time === "string" ? chinaDay() : dayText());

export const isToday = (time: ServerTime): boolean => convertDate(time, "yyyymmdd") === todayFor(time);

export const isThisYear = (time: ServerTime): boolean => convertDate(time, "yyyymmdd")?.slice(0, 4) === todayFor(time).slice(0, 4);

/**
 * Formats a time. Leaves out the date if it is today, and otherwise the year if it is the current one. Returns " -" for a
 * missing time, which the server may send as "null".
 */
export function autoYMDhm(text: ServerTime): string {
  const time = new DateX(text ?? "");
  if (Number.isNaN(time.$timestamp)) return " -";
  if (isToday(text)) return time.format("HH:mm");
  return time.format(isThisYear(text) ? "MM-DD HH:mm" : "YYYY-MM-DD HH:mm");
}

/** Formats a date with the letters y, M, d, h (24 hours), m, s, q (quarter) and S. "yyyy-MM-ddThh:mm:ss" is the server's format. */
export function pattern(date: Date, format: string): string {
  const fields: [RegExp, number][] = [
    [/M+/, date.getMonth() + 1],
    [/d+/, date.getDate()],
    [/h+/, date.getHours()],
    [/m+/, date.getMinutes()],
    [/s+/, date.getSeconds()],
    [/q+/, Math.floor(date.getMonth() / 3) + 1],
    [/S/, date.getMilliseconds()],
  ];
  const withYear = format.replace(/y+/, (run) => String(date.getFullYear()).slice(-run.length));
  return fields.reduce(
    (text, [run, value]) => text.replace(run, ({ length }) => String(value).padStart(length > 1 ? 2 : 1, "0")),
    withYear,
  );
}
