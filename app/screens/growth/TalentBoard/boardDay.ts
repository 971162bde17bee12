import { asString } from "@/common/outsideValues";
import { chinaDay } from "@/common/serverTime";

export interface BoardDayParams {
  /** "YYYY-MM-DD". */
  time?: string;
  /** The query of the link that opened the board. It can also contain `time`. */
  data?: Record<string, unknown>;
}

/** Returns the requested day as "YYYY-MM-DD". Defaults to today. */
export function boardDay({ time, data }: BoardDayParams): string {
  const requestedDay = asString(time ?? data?.time);
  return /^\d{4}-\d\d-\d\d/.exec(requestedDay ?? "")?.[0] ?? chinaDay();
}
