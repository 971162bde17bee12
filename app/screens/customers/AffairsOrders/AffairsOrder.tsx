import { isEmpty, objectUtils } from "@/common";
import { convertDate } from "@/common/displayText";
import { untrusted } from "@/common/untrusted";
import { HolyGrail } from "@/components/Card";
import type { Reservation } from "@/net/records/Reservation";
import styles from "./AffairsOrder.module.css";

export function AffairsOrder({ order }: { order: Reservation }) {
  const { no, signAmount, productInfo } = order;
  const { name, departureDate } = untrusted.jsonRecord(productInfo) ?? {};
  const figures = {
    left: { name: `成交金额(${objectUtils.formatUnit(order)})`, value: isEmpty(signAmount) ? "-" : signAmount },
    right: { name: "团期", value: dayOf(departureDate) || "-" },
  };
  return (
    <article className={styles.order}>
      <header>
        <strong>{untrusted.text(name) || "-"}</strong>
        <small>预约单号：{no || "-"}</small>
      </header>
      <HolyGrail data={figures} style={{ borderBottom: 0 }} />
    </article>
  );
}

/** Some services tell a day in words of their own. */
const dayOf = (date: unknown) => (typeof date === "number" ? convertDate(date, "yyyymmdd") : untrusted.text(date));
