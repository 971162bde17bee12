import { safeParse } from "@/common/safeParse";
import { chinaDay } from "@/common/serverTime";

export interface BoardDayParams {
  /** "YYYY-MM-DD". */
  time?: string;
  /** What a link says beside its path, such as the day. */
  data?: Record<string, unknown>;
}

/** The day whose board was asked for, or today: "YYYY-MM-DD". */
export function boardDay({ time, data }: BoardDayParams): string {
  const asked = safeParse.text(time ?? data?.time);
  return /^\d{4}-\d\d-\d\d/.exec(asked ?? "")?.[0] ?? chinaDay();
}
