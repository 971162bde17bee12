/*
 * Builds the large figures of the card. An insurance has just its customer, in the middle. Other
 * reservations have the customer and the reserved amount or price, and once signed also the signed
 * amount. The mode and category decide which fields and units are read.
 */
import { enumType, isEmpty, objectUtils } from "@/common";
import type { Amount } from "@/common/parseAmount";
import type { Column, Columns } from "@/components/HolyGrail/HolyGrail";
import type { ReadReservation } from "@/net/records/Reservation";
import type { AppointMode } from "./AppointMode";
import { phaseOf } from "./phaseOf";

const { BUSINESS, INSURANCE } = enumType.reservationType.reservationCategory;

/**
 * The unit goes into the name, as in "预约额度(万元)", and its brackets disappear without a unit, as in
 * "价格".
 */
const amount = (name: string, unit: string | undefined, value: Amount): Column => ({
  name: unit ? `${name}(${unit})` : name,
  value: isEmpty(value) ? "-" : value,
});

/** Returns the customer, the reserved amount and the signed amount. */
export function figuresOf(reservation: ReadReservation, mode: AppointMode): Columns {
  const { category, customerInfo, customerName, productInfo, reservationAmount } = reservation;
  const isOrder = category === BUSINESS;
  const isInsurance = category === INSURANCE;
  // Only investments carry the customer in `customerName` in this mode; orders and insurances keep
  // using `customerInfo`.
  const usesCustomerName = mode.isDisclosure && !isOrder && !isInsurance;
  const customer = { name: "预约客户", value: (usesCustomerName ? customerName : customerInfo?.name) || "-" };
  // Must come before the phase, since `phaseOf` has no rules for insurances.
  if (isInsurance) return { middle: customer };

  const phase = phaseOf(reservation, mode);
  // With an unknown status even the customer is left out.
  if (!phase) return {};
  const price = productInfo?.price;
  // An order's price is one text that holds number and unit: "100万元" becomes the value 100 under
  // "价格(万元)".
  const reserved = isOrder
    ? amount("价格", objectUtils.getPureStr(price) ?? undefined, objectUtils.getPureNumber(price) ?? undefined)
    : amount("预约额度", mode.isInvatations ? reservation.currentUnit : unitOf(reservation), reservationAmount);
  if (phase !== "signed") return { left: customer, middle: reserved };
  const signed = isOrder ? amount("成交金额", unitOf(reservation), reservation.signAmount) : signedInvestment(reservation, mode);
  return { left: customer, middle: reserved, right: signed };
}

/**
 * A unit text in the record wins over the one computed from its codes.
 */
const unitOf = (reservation: ReadReservation) => reservation.currencyStr || objectUtils.formatUnit(reservation);

function signedInvestment(reservation: ReadReservation, { isInvatations }: AppointMode): Column {
  const { signAmount, foreignSignAmount, signAmountForeignCurrency, productInfo } = reservation;
  const isOverseas = productInfo?.categoryProperty === enumType.productType.OVERSEAS_INVEST;
  // The partner's field comes first, even for an overseas product. Otherwise overseas products
  // show the foreign amount, and `signAmount` moves to the line below.
  const value = isInvatations ? signAmountForeignCurrency : isOverseas ? foreignSignAmount : signAmount;
  return {
    ...amount("实际签约金额", isInvatations ? "元" : unitOf(reservation), value),
    subName: isOverseas && !isEmpty(signAmount) ? `折合人民币${signAmount}元` : undefined,
  };
}
