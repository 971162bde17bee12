import type { CSSProperties, ReactNode } from "react";
import { convertDate, isEmpty, objectUtils, untrusted } from "@/common";
import { HolyGrail } from "@/components/Card";
import type { Reservation } from "@/net/records/Reservation";
import styles from "./AffairsOrder.module.css";

interface Props {
  order: Reservation;
  style?: CSSProperties;
  /** Rows below the figures. */
  children?: ReactNode;
}

/** An affairs service that a customer has signed for. */
export function AffairsOrder({ order, style, children }: Props) {
  const { no, signAmount, productInfo } = order;
  const { name, departureDate } = untrusted.jsonRecord(productInfo) ?? {};
  const figures = {
    left: { name: `成交金额(${objectUtils.formatUnit(order)})`, value: isEmpty(signAmount) ? "-" : signAmount },
    right: { name: "团期", value: dayOf(departureDate) || "-" },
  };
  return (
    <article className={styles.order} style={style}>
      <header>
        <strong>{untrusted.text(name) || "-"}</strong>
        <small>预约单号：{no || "-"}</small>
      </header>
      <HolyGrail data={figures} style={children ? undefined : { borderBottom: 0 }} />
      {children}
    </article>
  );
}

/** Some services tell a day in words of their own. */
const dayOf = (date: unknown) => (typeof date === "number" ? convertDate(date, "yyyymmdd") : untrusted.text(date));
