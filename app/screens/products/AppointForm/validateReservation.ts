import { parseAmount } from "@/common/parseAmount";
import type { Id } from "@/net/records/Id";
import type { ReservationTerms } from "./reservationTerms";

/** What the adviser has chosen and typed so far. */
export interface ReservationDraft {
  investorId?: Id;
  /** As it was typed, in the product's unit. */
  reservationAmount: string;
  /** "YYYY-MM-DD", or nothing yet. */
  reservationDate: string;
}

const unlimited = { minimum: 0, limit: Infinity };

/** The first thing that keeps a reservation from being made; without terms, only what is missing. */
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
