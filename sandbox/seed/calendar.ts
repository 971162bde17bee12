import { isWorkday } from "./workdays";

export const HOUR = 3_600_000;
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
   * Returns a time on the working day that was some days ago. If that day was free or the time is still to come, returns the
   * working day before. For days ahead, as in `daysAgoOnWorkday(-3)`, returns the next working day.
   */
  daysAgoOnWorkday(days: number, hour?: number, minute?: number): number;
  /** Counts only working days, so that each number is another day. 0 is today, even if it is free. */
  workdaysAgo(count: number, hour?: number, minute?: number): number;
  /**
   * Returns a time after an event, such as the time of a visit to a share. The delay is shortened, so that the result is
   * never in the future. For an event before today, the result is before today, too. A longer delay always gives a later
   * time.
   */
  after(time: number, delay: number): number;
  /** Returns a time on the working day nearest to a day of the month, some months ago. The result is never in the future. */
  monthsAgo(months: number, day: number, hour?: number, minute?: number): number;
}

export function calendarOf(now: number): Calendar {
  const today = new Date(now);
  const [year, month, day] = [today.getFullYear(), today.getMonth(), today.getDate()];
  const midnight = new Date(year, month, day).getTime();
  // Today's events begin at seven o'clock, or at midnight if it isn't eight yet.
  const morning = now - midnight > 8 * HOUR ? midnight + 7 * HOUR : midnight;
  const timeOn = (days: number, hour: number, minute: number) => new Date(year, month, day - days, hour, minute).getTime();
  const wasWorkday = (days: number) => isWorkday(new Date(year, month, day - days));

  function daysAgo(days: number, hour = 10, minute = 0): number {
    if (days !== 0) return timeOn(days, hour, minute);
    return Math.floor(morning + ((now - morning) * (hour * 60 + minute)) / (24 * 60));
  }

  return {
    now,
    daysAgo,
    daysAgoOnWorkday(days, hour = 10, minute = 0) {
      const [step, latest] = days < 0 ? [-1, Infinity] : [1, now];
      let ago = days;
      while (!wasWorkday(ago) || timeOn(ago, hour, minute) > latest) ago += step;
      return timeOn(ago, hour, minute);
    },
    workdaysAgo(count, hour = 10, minute = 0) {
      let ago = 0;
      for (let found = 0; found < count;) {
        ago++;
        if (wasWorkday(ago)) found++;
      }
      return timeOn(ago, hour, minute);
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
      return times.find((time) => time <= now && isWorkday(new Date(time))) ?? daysAgo(0, hour, minute);
    },
  };
}
