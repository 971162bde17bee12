import { convertDate } from "@/common/displayText";
import type { DateValue } from "@/net/records/DateValue";

export const monthText = (month: DateValue | undefined): string => convertDate(month, "cnyyyymm") ?? "";

const UNSETTLED = "未结算";

/** Formats the date of a payment. Instead of a date, the server sends 未结算 for a payment that is still due. */
export const settleText = (date: DateValue | undefined): string =>
  date === UNSETTLED ? UNSETTLED : (convertDate(date, "cnyyyymmdd") ?? "");
