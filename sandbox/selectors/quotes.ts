import { enumType } from "@/common/enumType";
import type { StockQuote } from "@/net/records/Headline";
import { DAY } from "../seed/calendar";

/** The values around which the indexes move. */
const baseValues: Readonly<Record<string, number>> = {
  "000001.SH": 3950,
  "399001.SZ": 13_300,
  "HSI.HI": 25_900,
  "SPX.GI": 6850,
  "USDX.FX": 98.6,
  "XAUUSD.FX": 4200,
};

const SWING = 0.012;

/**
 * Returns the market indexes of a day ("YYYY-MM-DD"). Neighbours in the list move in opposite directions, so that some rise
 * and some fall on any day.
 */
export function quotesOf(date: string): StockQuote[] {
  const day = Date.parse(date) / DAY;
  return Object.keys(enumType.STOCK).map((name, index) => {
    const phase = (index % 2) * Math.PI + index / 5;
    const valueOn = (when: number) => Number(((baseValues[name] ?? 1000) * (1 + SWING * Math.sin(when * 1.1 + phase))).toFixed(2));
    const [now, before] = [valueOn(day), valueOn(day - 1)];
    const change = Number((now - before).toFixed(2));
    return { index_name: name, now, change, pct_change: Number((change / before).toFixed(4)) };
  });
}
