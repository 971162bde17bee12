import { expect, it, vi } from "vitest";
import { quotesAge, quoteTexts } from "./quoteTexts";

it.each([
  [{ now: "3012.3456", change: 3, pct_change: 0.0123 }, ["3012.35", "+3.00", "1.23%"], true],
  [{ now: 20_098.2, change: -12.5, pct_change: -0.0031 }, ["20098.20", "-12.50", "-0.31%"], false],
  [{ now: 104, change: 0, pct_change: 0 }, ["104.00", "0.00", "0.00%"], false],
])("formats %j as %j", (quote, texts, rises) => {
  const { value, change, percentage, isRising } = quoteTexts(quote);
  expect([value, change, percentage]).toEqual(texts);
  expect(isRising).toBe(rises);
});

it("distinguishes today's quotes from those of an earlier day", () => {
  vi.useFakeTimers({ now: new Date(2019, 4, 10, 9) });
  expect(["2019-05-10", "2019-05-09"].map(quotesAge)).toEqual(["今日实时数据", "05月09日 24点数据"]);
});
