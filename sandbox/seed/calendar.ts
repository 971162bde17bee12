import { isWorkday } from "./workdays";

const MINUTE = 60_000;
const HOUR = 60 * MINUTE;
export const DAY = 24 * HOUR;

/** The dates of the sample data, relative to `now`. All times are in milliseconds. */
export interface Calendar {
  now: number;
  /**
   * Returns a time of day some days ago. For today, the 24 hours are scaled to the time since the morning, so that the result
   * is never in the future.
   */
  daysAgo(days: number, hour?: number, minute?: number): number;
  /**
   * Returns a time at which advisers work, some days ago. If that day was free or the time is still to come, returns the
   * working day before. For days ahead, as in `workTime(-3)`, returns the next working day.
   */
  workTime(days: number, hour?: number, minute?: number): number;
  /** Returns a time on an earlier working day. 1 is the last one before today. Unlike `workTime`, each number is another day. */
  workdaysAgo(count: number, hour?: number, minute?: number): number;
  /**
   * Returns a time after an event, such as the time of a visit to a share. The delay is shortened, so that the result is
   * never in the future. For an event before today, the result is before today, too. A longer delay always gives a later
   * time.
   */
  after(time: number, delay: number): number;
  /**
   * Returns a time on a day of the month some months ago, or on the working day of this month that is nearest to it. The result
   * is never in the future.
   */
  monthsAgo(months: number, day: number, hour?: number, minute?: number): number;
}

export function calendarOf(now: number): Calendar {
  const today = new Date(now);
  const [year, month, day] = [today.getFullYear(), today.getMonth(), today.getDate()];
  const midnight = new Date(year, month, day).getTime();
  // Before eight o'clock, what has happened today was during the night.
  const morning = now - midnight > 8 * HOUR ? midnight + 7 * HOUR : midnight;
  const isPastWorkTime = (time: number) => time <= now && isWorkday(new Date(time));

  function daysAgo(days: number, hour = 10, minute = 0): number {
    const minutes = hour * 60 + minute;
    if (days === 0) return Math.floor(morning + ((now - morning) * minutes) / (24 * 60));
    return new Date(year, month, day - days).getTime() + minutes * MINUTE;
  }

  return {
    now,
    daysAgo,
    workTime(days, hour = 10, minute = 0) {
      const timeOn = (ago: number) => new Date(year, month, day - ago, hour, minute).getTime();
      let ago = days;
      if (days < 0) while (!isWorkday(new Date(timeOn(ago)))) ago--;
      else while (!isPastWorkTime(timeOn(ago))) ago++;
      return timeOn(ago);
    },
    workdaysAgo(count, hour = 10, minute = 0) {
      let ago = 0;
      for (let left = count; left > 0;) if (isWorkday(new Date(year, month, day - ++ago))) left--;
      return new Date(year, month, day - ago, hour, minute).getTime();
    },
    after(time, delay) {
      const [end, pace] = time < midnight ? [midnight, 1] : [now, (now - morning) / DAY];
      const [left, scaledDelay] = [end - time, delay * pace];
      return time + Math.floor((left * scaledDelay) / (left + scaledDelay || 1));
    },
    monthsAgo(months, dayOfMonth, hour = 10, minute = 0) {
      const lastDay = new Date(year, month - months + 1, 0).getDate();
      const distance = (one: number) => Math.abs(one - dayOfMonth);
      const days = Array.from({ length: lastDay }, (_, index) => index + 1).toSorted((a, b) => distance(a) - distance(b));
      const times = days.map((one) => new Date(year, month - months, one, hour, minute).getTime());
      return times.find(isPastWorkTime) ?? daysAgo(0, hour, minute);
    },
  };
}
