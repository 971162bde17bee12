/*
 * Runs the functions from one table, in which a key names the function and a row holds its
 * arguments followed by the result. The clock is set anew before each test, because the relative
 * times and the checks for today and this year depend on it. Lists of rows and the methods of
 * `StringFormat` don't fit the table and have their own tests at the end.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import * as displayText from "./displayText";

/** The arguments, and the expected result at the end. */
type Example = [...unknown[], unknown];

/**
 * Leaves only functions in `functions`, so the keys of `examples` can't name the object
 * `StringFormat`.
 */
const { StringFormat, ...functions } = displayText;

/**
 * An expected undefined must be written out, or the last argument would be taken for the result.
 * Several rows sit on a boundary: at 17:50, a time 20 seconds old still gives "1分钟前", 23 hours and
 * 59 minutes give "23小时前", and exactly 24 hours give the date.
 */
const examples: Partial<Record<keyof typeof functions, Example[]>> = {
  convertDate: [
    ["2020-03-05T14:30:07.123", "yyyymmdd", "2020-03-05"],
    ["2020-03-05T14:30:07.123", "mmdd", "03-05"],
    ["2020-03-05T14:30:07.123", "MMDD", "03月05日"],
    ["2020-03-05T14:30:07.123", "hhmm", "14:30"],
    ["2020-03-05T14:30:07.123", "yyyymmddhhmm", "2020-03-05 14:30"],
    ["2020-03-05T14:30:07.123", "mmddhhmm", "03-05 14:30"],
    ["2020-03-05T14:30:07.123", "cnmmddhh", "03月05日14点"],
    ["2020-03-05T14:30:00", "cnhhmm", "3小时前"],
    ["2020-03-05T17:49:40", "cnhhmm", "1分钟前"],
    ["2020-03-05T16:51:00", "cnhhmm", "59分钟前"],
    ["2020-03-05T16:50:00", "cnhhmm", "1小时前"],
    ["2020-03-04T17:51:00", "cnhhmm", "23小时前"],
    ["2020-03-04T17:50:00", "cnhhmm", "03-04"],
    ["2020-03-05T17:55:00", "cnhhmm", undefined],
    [null, "yyyymmdd", undefined],
  ],
  dayText: [["2020-03-05"], [new Date(2020, 1, 29, 0, 30), "2020-02-29"]],
  isToday: [
    ["2020-03-05T00:00:00", true],
    [new Date(2020, 2, 4, 23, 59).getTime(), false],
    ["2019-03-05", false],
    [null, false],
  ],
  autoYMDhm: [
    ["2020-03-05T08:05:00", "08:05"],
    ["2020-03-04T08:05:00", "03-04 08:05"],
    ["2019-03-05T08:05:00", "2019-03-05 08:05"],
    ["null", " -"],
  ],
  pattern: [
    [new Date(2020, 2, 5, 9, 4), "yyyy/M/d h:m", "2020/3/5 9:4"],
    [new Date(2021, 10, 5, 14, 30, 7), "yyyy-MM-ddThh:mm:ss", "2021-11-05T14:30:07"],
    [new Date(2021, 10, 5, 0, 0, 0, 8), "yy qq S d d", "21 04 8 5 d"],
  ],

  toHHMMSS: [
    ["3725", "01:02:05"],
    ["360000", "100:00:00"],
  ],
  toMMSS: [
    ["3725", "62:05"],
    ["3725", true, "62分05秒"],
  ],
  autoConvertTime: [
    ["3725", true, "01小时02分05秒"],
    [59.9, "00:59"],
    [3599, "59:59"],
    ["5", true, "05秒"],
    ["3600", "01:00:00"],
    ["65", true, "01分05秒"],
  ],
  formatTime: [
    ["12.345", "00:12"],
    [61.5, "01:01"],
    ["", "00:00"],
  ],

  bytesToSize: [
    ["1024", "1KB"],
    ["102", "102B"],
    ["103", "0.10KB"],
    ["1048576", "1MB"],
    ["1536", "1.50KB"],
    ["200000", "0.19MB"],
  ],
  formatCurrency: [
    ["1,000", "1,000.00"],
    ["999.995", "1,000.00"],
    ["1.005", "1.01"],
    ["2345678.125", "2,345,678.13"],
    ["-5", "-5.00"],
    ["-0.001", "-0.00"],
    ["abc", "0.00"],
    ["", "0.00"],
    ["$12", "12.00"],
  ],

  toNameUnderLine: [["userId", "user_id"]],
  toCamel: [["user_id", "userId"]],
  extension: [
    ["a.b/Report.PDF", ".pdf"],
    ["report", undefined],
  ],
};

beforeEach(() => {
  // The offset fixes the same instant in whatever time zone the tests run.
  vi.useFakeTimers({ now: new Date("2020-03-05T17:50:00+08:00") });
});

describe.each(Object.entries(examples))("%s", (name, rows) => {
  const operation = functions[name as keyof typeof functions] as (...args: unknown[]) => unknown;
  // The arguments stay nested in one array, because `it.each` spreads the outer one over the
  // callback's parameters.
  it.each(rows.map((row) => [row.slice(0, -1), row.at(-1)]))("of %j gives %j", (args, result) => {
    expect(operation(...(args as unknown[]))).toBe(result);
  });
});

it("cuts a list into rows", () => {
  // Nine entries in rows of 4 need ceil(9 / 4) = 3 rows, and an empty list needs none.
  expect(displayText.slicePerSize([1, 2, 3, 4, 5, 6, 7, 8, 9], 4)).toEqual([[1, 2, 3, 4], [5, 6, 7, 8], [9]]);
  expect(displayText.slicePerSize([], 4)).toEqual([]);
});

it("groups the digits of mobile numbers, and leaves out the current year", () => {
  expect([StringFormat.convertMobile("13800138000"), StringFormat.convertMobileSpace(13800138000)]).toEqual([
    "138-0013-8000",
    "138 0013 8000",
  ]);
  // `map` detaches `yearFormat` from its object, which works only while the method doesn't use
  // `this`.
  expect(["2020-01-10T12:00:00", "2019-01-10T12:00:00", null].map(StringFormat.yearFormat)).toEqual(["01-10", "2019-01-10", undefined]);
});
