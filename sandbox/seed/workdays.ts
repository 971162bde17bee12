/** Public holidays by month and day: the first and the last free day. */
const solarHolidays = [
  [101, 103],
  [404, 406],
  [501, 505],
  [1001, 1007],
] as const;

/** The same by the lunar calendar: the Spring Festival, the Dragon Boat Festival and the Mid-Autumn Festival. */
const lunarHolidays = [
  [101, 107],
  [505, 505],
  [815, 815],
] as const;

const lunarCalendar = new Intl.DateTimeFormat("en-u-ca-chinese", { month: "numeric", day: "numeric" });

function lunarDayOf(date: Date): number {
  const parts = lunarCalendar.formatToParts(date);
  const [month, day] = ["month", "day"].map((wanted) => Number(parts.find(({ type }) => type === wanted)?.value));
  return month! * 100 + day!;
}

export function isHoliday(date: Date): boolean {
  const isWithin = (day: number) => (holiday: readonly [first: number, last: number]) => holiday[0] <= day && day <= holiday[1];
  return solarHolidays.some(isWithin(100 * (date.getMonth() + 1) + date.getDate())) || lunarHolidays.some(isWithin(lunarDayOf(date)));
}

export const isWorkday = (date: Date): boolean => ![0, 6].includes(date.getDay()) && !isHoliday(date);
