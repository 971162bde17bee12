const MINUTE = 60_000;
export const DAY = 24 * 60 * MINUTE;

/** The moments of the seed, relative to the day it is sown. All times are milliseconds. */
export interface Calendar {
  now: number;
  /** A time of day some days ago. Today's 24 hours are pressed into those that have passed. */
  daysAgo(days: number, hour?: number, minute?: number): number;
  /**
   * So long after an event, or sooner where that would lie ahead. What follows one of today's is pressed as they are,
   * what follows an older one comes before today: so everything keeps its order from morning to night.
   */
  after(time: number, delay: number): number;
  /** That day some months ago, or the last day of a shorter month; never in the future. */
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
      const [left, wanted] = [end - time, delay * pace];
      return time + Math.floor((left * wanted) / (left + wanted || 1));
    },
    monthsAgo(months, wanted, hour = 10) {
      const lastDay = new Date(year, month - months + 1, 0).getDate();
      return Math.min(new Date(year, month - months, Math.min(wanted, lastDay), hour).getTime(), now);
    },
  };
}
