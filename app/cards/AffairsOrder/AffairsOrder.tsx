import type { CSSProperties } from "react";
import { convertDate, isEmpty, objectUtils, safeParse } from "@/common";
import type { SettingProps } from "@/components/Setting/SettingProps";
import type { Reservation } from "@/net/records/Reservation";
import { ReservationCard } from "../ReservationCard/ReservationCard";

interface Props {
  order: Reservation;
  /** Below the figures. */
  rows?: readonly SettingProps[];
  style?: CSSProperties;
}

/** An affairs service that a customer has signed for. */
export function AffairsOrder({ order, rows = [], style }: Props) {
  const { no, signAmount, productInfo } = order;
  const { name, departureDate } = safeParse.jsonRecord(productInfo) ?? {};
  const figures = {
    left: { name: `成交金额(${objectUtils.formatUnit(order)})`, value: isEmpty(signAmount) ? "-" : signAmount },
    right: { name: "团期", value: dayOf(departureDate) || "-" },
  };
  return <ReservationCard title={safeParse.text(name)} no={no} figures={figures} rows={rows} style={style} />;
}

/** Some services tell a day in words of their own. */
const dayOf = (date: unknown) => (typeof date === "number" ? convertDate(date, "yyyymmdd") : safeParse.text(date));
