const MINUTE = 60_000;
export const DAY = 24 * 60 * MINUTE;

/** The dates of the sample data, relative to `now`. All times are in milliseconds. */
export interface Calendar {
  now: number;
  /**
   * Returns a time of day some days ago. For today, the 24 hours are scaled to the time since midnight, so that the result is
   * never in the future.
   */
  daysAgo(days: number, hour?: number, minute?: number): number;
  /**
   * Returns a time after an event, such as the time of a visit to a share. The delay is shortened, so that the result is
   * never in the future. For an event before today, the result is before today, too. A longer delay always gives a later
   * time.
   */
  after(time: number, delay: number): number;
  /** Returns a day of the month some months ago, or the last day of a shorter month. The result is never in the future. */
  monthsAgo(months: number, day: number, hour?: number): number;
}

export function calendarOf(now: number): Calendar {
  const today = new Date(now);
  const [year, month, day] = [today.getFullYear(), today.getMonth(), today.getDate()];
  const midnight = new Date(year, month, day).getTime();

  return {
    now,
    daysAgo(days, hour = 10, minute = 0) {
      const minutes = hour * 60 + minute;
      if (days === 0) return Math.floor(midnight + ((now - midnight) * minutes) / (24 * 60));
      return new Date(year, month, day - days).getTime() + minutes * MINUTE;
    },
    after(time, delay) {
      const [end, pace] = time < midnight ? [midnight, 1] : [now, (now - midnight) / DAY];
      const [left, scaledDelay] = [end - time, delay * pace];
      return time + Math.floor((left * scaledDelay) / (left + scaledDelay || 1));
    },
    monthsAgo(months, dayOfMonth, hour = 10) {
      const lastDay = new Date(year, month - months + 1, 0).getDate();
      return Math.min(new Date(year, month - months, Math.min(dayOfMonth, lastDay), hour).getTime(), now);
    },
  };
}
