type Holiday = readonly [first: number, last: number];

/** The first and the last free day of each public holiday, as month and day. 404 is 4 April. */
const solarHolidays: readonly Holiday[] = [
  [101, 103],
  [404, 406],
  [501, 505],
  [1001, 1007],
];

/**
 * The same by the lunar calendar: the Spring Festival with its eve, which is the last day of a month with 29 or 30 days, the
 * Dragon Boat Festival and the Mid-Autumn Festival.
 */
const lunarHolidays: readonly Holiday[] = [
  [1229, 1230],
  [101, 107],
  [505, 505],
  [815, 815],
];

const lunarCalendar = new Intl.DateTimeFormat("en-u-ca-chinese", { month: "numeric", day: "numeric" });

/** The converted dates. The sample data need each of them many times, and the conversion is slow. */
const lunarDays = new Map<string, number>();

/** Returns the month and day by the lunar calendar, or NaN in a leap month, which has no holidays. */
function lunarDayOf(date: Date): number {
  const key = date.toDateString();
  if (!lunarDays.has(key)) {
    const [month, day] = lunarCalendar.format(date).split("/").map(Number);
    lunarDays.set(key, 100 * month! + day!);
  }
  return lunarDays.get(key)!;
}

const isWithin = (holidays: readonly Holiday[], day: number) => holidays.some(([first, last]) => first <= day && day <= last);

export const isHoliday = (date: Date): boolean =>
  isWithin(solarHolidays, 100 * (date.getMonth() + 1) + date.getDate()) || isWithin(lunarHolidays, lunarDayOf(date));

export const isWorkday = (date: Date): boolean => ![0, 6].includes(date.getDay()) && !isHoliday(date);
