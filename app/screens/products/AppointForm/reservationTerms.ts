import { enumType } from "@/common";
import type { ReservableProduct } from "./loadReservableProduct";

const { INVEST_SERVICE_NEW } = enumType.productFirstProperty;
const { INSURE, P2P } = enumType.productType;
const { PERIODIC } = enumType.product.termType;

interface FormParams {
  newTemplate?: number;
  type?: number;
}

/** The limits for a reservation of a product, and the optional parts of its form. */
export interface ReservationTerms {
  /** The unit of the reserved amount. */
  unit: string;
  minimum: number;
  /** The largest amount that can still be reserved. */
  limit: number;
  /** `limit` as text, with its unit. Missing if the form doesn't show it. */
  remaining?: string;
  showsIncome: boolean;
  showsPlan: boolean;
}

/** `remaining` is the amount that can still be reserved, or undefined if there is no limit. */
export function reservationTerms(
  product: ReservableProduct,
  { newTemplate, type }: FormParams,
  remaining: number | undefined,
): ReservationTerms {
  const { property, minAmount = 0, unitTypeStr, currencyUnit, calInterestShow, termType } = product;
  const isNew = newTemplate === 1;
  const showsIncome = isNew && Number(calInterestShow) === 1 && property === P2P;
  const showsRemaining = type === INVEST_SERVICE_NEW || (product.newTemplate === 1 && remaining !== 0);
  return {
    unit: (isNew ? unitTypeStr : currencyUnit) || "元",
    minimum: property === INSURE ? 0 : minAmount,
    limit: remaining ?? Infinity,
    remaining: showsRemaining && typeof remaining === "number" ? `${remaining}${unitTypeStr || "元"}` : undefined,
    showsIncome,
    showsPlan: showsIncome && String(termType) === PERIODIC.value,
  };
}
