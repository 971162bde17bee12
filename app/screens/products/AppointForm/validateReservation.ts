import { parseAmount } from "@/common/parseAmount";
import type { Id } from "@/net/records/Id";
import type { ReservationTerms } from "./reservationTerms";

/** The values of the form, which may be incomplete. */
export interface ReservationDraft {
  investorId?: Id;
  /** The typed text, in the product's unit. */
  reservationAmount: string;
  /** "YYYY-MM-DD", or empty. */
  reservationDate: string;
}

const unlimited = { minimum: 0, limit: Infinity };

/** Returns the message for the first invalid value. Without terms, it only checks that all values are there. */
export function validateReservation(
  { investorId, reservationAmount, reservationDate }: ReservationDraft,
  { minimum, limit }: Pick<ReservationTerms, "minimum" | "limit"> = unlimited,
): string | undefined {
  const amount = parseAmount(reservationAmount);
  if (!investorId) return "请选择客户";
  if (!amount) return "请输入预约额度";
  if (amount < minimum) return "预约额度不可小于起投金额";
  if (amount > limit) return "预约额度不可大于剩余可预约金额";
  if (!reservationDate) return "请选择预购日期";
  return undefined;
}
