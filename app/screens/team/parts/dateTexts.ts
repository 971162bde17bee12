import { convertDate } from "@/common/displayText";
import type { DateValue } from "@/net/records/DateValue";

export const monthText = (month: DateValue | undefined): string => convertDate(month, "cnyyyymm") ?? "";

const UNSETTLED = "未结算";

/** When something was paid. */
export const settleText = (date: DateValue | undefined): string =>
  date === UNSETTLED ? UNSETTLED : (convertDate(date, "cnyyyymmdd") ?? "");
