import { enumType } from "@/common";
import type { ReservableProduct } from "./loadReservableProduct";

const { INVEST_SERVICE_NEW } = enumType.productFirstProperty;
const { INSURE, P2P } = enumType.productType;
const { PERIODIC } = enumType.product.termType;

interface Opening {
  newTemplate?: number;
  type?: number;
}

/** What a product asks of its reservations, and what else its form shows. */
export interface ReservationTerms {
  /** Of the amount. */
  unit: string;
  minimum: number;
  /** The most that may still be reserved. */
  limit: number;
  /** The same to be read, where the adviser is told. */
  remaining?: string;
  showsIncome: boolean;
  showsPlan: boolean;
}

/** `remaining` is missing where nothing limits the amount. */
export function reservationTerms(
  product: ReservableProduct,
  { newTemplate, type }: Opening,
  remaining: number | undefined,
): ReservationTerms {
  const { property, minAmount = 0, unitTypeStr, currencyUnit, calInterestShow, termType } = product;
  const isNew = newTemplate === 1;
  const showsIncome = isNew && Number(calInterestShow) === 1 && property === P2P;
  const tellsRemaining = type === INVEST_SERVICE_NEW || (product.newTemplate === 1 && remaining !== 0);
  return {
    unit: (isNew ? unitTypeStr : currencyUnit) || "元",
    minimum: property === INSURE ? 0 : minAmount,
    limit: remaining ?? Infinity,
    remaining: tellsRemaining && typeof remaining === "number" ? `${remaining}${unitTypeStr || "元"}` : undefined,
    showsIncome,
    showsPlan: showsIncome && String(termType) === PERIODIC.value,
  };
}
