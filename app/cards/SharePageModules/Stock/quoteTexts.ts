import { isToday } from "@/common/displayText";
import type { StockQuote } from "@/net/records/Headline";

export interface QuoteTexts {
  value: string;
  change: string;
  percentage: string;
  isRising: boolean;
}

/** Returns "-" for a missing figure. The market data come from another company and may have gaps. */
const figure = (value: number | string) => (Number.isFinite(Number(value)) ? Number(value).toFixed(2) : "-");

export function quoteTexts({ now, change, pct_change: fraction }: Omit<StockQuote, "index_name">): QuoteTexts {
  const isRising = change > 0;
  return { value: figure(now), change: `${isRising ? "+" : ""}${figure(change)}`, percentage: `${figure(fraction * 100)}%`, isRising };
}

/** Returns a text that says how old the quotes of a day are. `date` has the format "YYYY-MM-DD". */
export function quotesAge(date: string): string {
  if (isToday(date)) return "今日实时数据";
  const [, month, day] = date.split("-");
  return `${month}月${day}日 24点数据`;
}
