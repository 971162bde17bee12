import type { CSSProperties } from "react";
import { HolyGrail } from "@/components/HolyGrail/HolyGrail";
import { Setting } from "@/components/Setting/Setting";
import type { SettingProps } from "@/components/Setting/SettingProps";
import type { Investment } from "@/net/records/Investment";
import { factsOf, figuresOf } from "./investmentFacts";
import styles from "./InvestmentCard.module.css";

/** Lists keep the switch as a number or as text. */
export type IsOver = number | string | boolean;

interface Props {
  /** Nothing is known of a missing one. */
  data?: Partial<Investment>;
  isOver?: IsOver;
  style?: CSSProperties;
  /** Stand above the facts of the investment. */
  rows?: SettingProps[];
}

/** A signed investment. One that has ended is grey. */
export function InvestmentCard({ data = {}, isOver, style, rows = [] }: Props) {
  const allRows = [...rows, ...factsOf(data).map((item) => ({ item }))];
  const last = allRows.at(-1);
  return (
    <div className={styles.around} style={style}>
      <article className={styles.card}>
        <header data-over={Number(isOver) === 1 || undefined}>
          <strong data-lines={2}>{data.productName || "-"}</strong>
          <small>预约单号：{data.no || "-"}</small>
        </header>
        <HolyGrail data={figuresOf(data)} style={{ padding: 0, ...(!last && { borderBottom: 0 }) }} />
        {allRows.map((row) => (
          <Setting key={row.item.name} {...row} dividerVisible={row !== last} />
        ))}
      </article>
    </div>
  );
}
