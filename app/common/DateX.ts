/** A year and a month index (0 is January), and optionally the day, hours, minutes, seconds and milliseconds. */
type DateNumbers = [year: number, monthIndex: number, ...rest: number[]];
export type DateXArguments = [] | [time: number | string] | DateNumbers;

const partOfUnit = {
  year: "fullYear",
  month: "month",
  day: "date",
  hours: "hours",
  minutes: "minutes",
  seconds: "seconds",
  milliseconds: "milliseconds",
} as const;

export type DateXUnit = keyof typeof partOfUnit;

export interface DateXParts {
  fullYear: number;
  /** 1 to 12. */
  month: number;
  date: number;
  /** The day of the week: 0 is Sunday. */
  day: number;
  hours: number;
  minutes: number;
  seconds: number;
  milliseconds: number;
}

const digits = (value: number, width: number) => String(value).padStart(width, "0");
const on12HourClock = (hours: number) => hours % 12 || 12;

/** The letters of a pattern and their values, in the order of replacement. Each of them is replaced only where it first occurs. */
const letters: [RegExp, (parts: DateXParts) => string | number][] = [
  [/Y{4,}/, ({ fullYear }) => fullYear],
  [/M{2,}/, ({ month }) => digits(month, 2)],
  [/M/, ({ month }) => month],
  [/D{2,}/, ({ date }) => digits(date, 2)],
  [/D/, ({ date }) => date],
  [/h{2,}/, ({ hours }) => digits(on12HourClock(hours), 2)],
  [/h/, ({ hours }) => on12HourClock(hours)],
  [/H{2,}/, ({ hours }) => digits(hours, 2)],
  [/H/, ({ hours }) => hours],
  [/m{2,}/, ({ minutes }) => digits(minutes, 2)],
  [/m/, ({ minutes }) => minutes],
  [/s{2,}/, ({ seconds }) => digits(seconds, 2)],
  [/s/, ({ seconds }) => seconds],
  [/S/, ({ milliseconds }) => digits(milliseconds, 3)],
];

/** Matches a month, a day or a date-time. It ignores fractions of a second and a zone after them. */
const serverTime = /^(\d{4}-\d\d)(?:(-\d\d)(?:[\sT](\d\d:\d\d(?::\d\d)?)(?:\..*)?)?)?$/s;

/** Parses a month, a day or a date-time of the server in the given zone, such as "+08:00", or in the phone's zone. */
export const readTime = (text: string, zone = ""): Date =>
  new Date(text.replace(serverTime, (_all, month: string, day = "-01", time = "00:00:00") => `${month}${day}T${time}${zone}`));

/** A time in the phone's zone. A text of the server keeps its hour: "15:00" stays 15:00 in every zone. */
export class DateX {
  $date: Date;

  constructor(...args: DateXArguments) {
    this.$date = this.getDate(args);
  }

  get $parse(): DateXParts {
    return this.parse(this.$date);
  }

  get $timestamp(): number {
    return this.$date.getTime();
  }

  toString(): string {
    return this.$date.toString();
  }

  /** A value out of range carries over into the next larger unit. */
  set(value: number, unit: DateXUnit): this {
    const parts: DateXParts = { ...this.$parse, [partOfUnit[unit]]: value };
    const { fullYear, month, date, hours, minutes, seconds, milliseconds } = parts;
    this.$date = this.getDateWithMutipleArgs(fullYear, month - 1, date, hours, minutes, seconds, milliseconds);
    return this;
  }

  setYear = (year: number) => this.set(year, "year");
  /** 1 is January, unlike in the constructor. */
  setMonth = (month: number) => this.set(month, "month");
  setDay = (day: number) => this.set(day, "day");
  setHours = (hours: number) => this.set(hours, "hours");
  setMinutes = (minutes: number) => this.set(minutes, "minutes");
  setSeconds = (seconds: number) => this.set(seconds, "seconds");
  setMilliseconds = (milliseconds: number) => this.set(milliseconds, "milliseconds");

  /** Replaces the letters of the pattern even within words, because there is no way to escape them. */
  format(pattern = "YYYY-MM-DD HH:mm:ss"): string {
    const parts = this.$parse;
    return letters.reduce((text, [run, write]) => text.replace(run, String(write(parts))), pattern);
  }

  getDate(args: DateXArguments): Date {
    if (args.length === 0) return new Date();
    if (args.length > 1) return this.getDateWithMutipleArgs(...(args as DateNumbers));
    const [time] = args;
    return typeof time === "number" ? this.getDateWithTimestamp(time) : this.getDateWithString(String(time));
  }

  getDateWithString(text: string): Date {
    return readTime(text);
  }

  getDateWithTimestamp(milliseconds: number): Date {
    return new Date(milliseconds);
  }

  getDateWithMutipleArgs(year: number, monthIndex: number, day = 1, hours = 0, minutes = 0, seconds = 0, milliseconds = 0): Date {
    return new Date(year, monthIndex, day, hours, minutes, seconds, milliseconds);
  }

  parse(date: Date): DateXParts {
    return {
      fullYear: date.getFullYear(),
      month: date.getMonth() + 1,
      date: date.getDate(),
      day: date.getDay(),
      hours: date.getHours(),
      minutes: date.getMinutes(),
      seconds: date.getSeconds(),
      milliseconds: date.getMilliseconds(),
    };
  }
}

export const isDateX = (value: unknown): value is DateX => value instanceof DateX;
