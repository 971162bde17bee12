import type { CSSProperties, ReactNode } from "react";
import { style as common } from "@/common/style";
import { HolyGrail, type Column, type Columns } from "@/components/HolyGrail/HolyGrail";
import { Setting } from "@/components/Setting/Setting";
import type { SettingProps } from "@/components/Setting/SettingProps";
import styles from "./ReservationCard.module.css";

interface Props {
  /** The product's name. */
  title?: string;
  no?: string;
  /** Nothing more comes of it. */
  isGrey?: boolean;
  figures: Columns;
  rows: readonly SettingProps[];
  style?: CSSProperties;
  /** What can be done with it. */
  children?: ReactNode;
}

/** A reservation, or the contract that it has become: the product, up to three figures, and what else is known. */
export function ReservationCard({ title, no, isGrey, figures, rows, style, children }: Props) {
  return (
    <div className={styles.around} style={style}>
      <article className={styles.card}>
        <header data-grey={isGrey || undefined}>
          <strong data-lines={2}>{title || "-"}</strong>
          <small>预约单号：{no || "-"}</small>
        </header>
        <HolyGrail data={sideBySide(figures)} style={{ ...figuresStyle, ...(rows.length === 0 && { borderBottom: 0 }) }} />
        {rows.map((row, index) => (
          <Setting key={row.item.name} {...row} dividerVisible={index < rows.length - 1} />
        ))}
        {children && <div className={styles.buttons}>{children}</div>}
      </article>
    </div>
  );
}

/** Some labels need a second line, some figures a remark. */
const figuresStyle = { height: "auto", minHeight: 67, padding: 0 } as const;

/** Small enough for three of them with a whole date, and with a line between them. */
function sideBySide({ left, middle, right }: Columns): Columns {
  return {
    left: left && drawn(left, Boolean(middle ?? right)),
    middle: middle && drawn(middle, Boolean(right)),
    right: right && drawn(right, false),
  };
}

const drawn = (column: Column, hasNext: boolean): Column => ({
  valueStyle: { fontSize: 16 },
  nameStyle: { whiteSpace: "normal", textWrap: "balance", textAlign: "center" },
  subNameStyle: { textAlign: "center" },
  ...column,
  // From the top, so that the figures stand on one line.
  style: { flex: 1, alignItems: "center", justifyContent: "flex-start", padding: "15px 4px 12px", ...(hasNext && common.borderRight) },
});
