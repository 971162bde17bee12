/*
 * Turns a reservation into the title, number and two figures of a `ReservationCard`: the amount
 * signed and the group's departure day. Values that are missing become "-", and extra rows are
 * passed through unchanged.
 */
import type { CSSProperties } from "react";
import { convertDate, isEmpty, objectUtils } from "@/common";
import type { SettingProps } from "@/components/Setting/SettingProps";
import type { DateValue } from "@/net/records/DateValue";
import type { Reservation } from "@/net/records/Reservation";
import { readReservation } from "../Appoint/readReservation";
import { ReservationCard } from "../ReservationCard/ReservationCard";

interface Props {
  order: Reservation;
  /** Shown below the figures. */
  rows?: readonly SettingProps[];
  style?: CSSProperties;
}

/** A signed order of an affairs service. */
export function AffairsOrder({ order, rows = [], style }: Props) {
  // This has to come first, because `productInfo` may still be JSON text in the raw order.
  const { no, signAmount, productInfo } = readReservation(order);
  // The unit belongs to the label, so an empty order still reads 成交金额(元).
  const figures = {
    left: { name: `成交金额(${objectUtils.formatUnit(order)})`, value: isEmpty(signAmount) ? "-" : signAmount },
    right: { name: "团期", value: dayOf(productInfo?.departureDate) || "-" },
  };
  return <ReservationCard title={productInfo?.name} no={no} figures={figures} rows={rows} style={style} />;
}

/** Some services send a text instead of a date. */
const dayOf = (date?: DateValue) => (typeof date === "number" ? convertDate(date, "yyyymmdd") : date);
