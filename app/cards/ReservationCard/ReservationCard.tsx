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
  /** Set for reservations that have failed or ended. */
  isGrey?: boolean;
  figures: Columns;
  rows: readonly SettingProps[];
  style?: CSSProperties;
  /** Buttons below the rows. */
  children?: ReactNode;
}

/** A reservation or a signed contract: the product, up to three figures, and further facts. */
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

/** The height isn't fixed, because some labels need a second line, and some figures have a remark below. */
const figuresStyle = { height: "auto", minHeight: 67, padding: 0 } as const;

/** Makes the texts small enough for three columns with a full date, and draws lines between them. */
function sideBySide({ left, middle, right }: Columns): Columns {
  return {
    left: left && withColumnStyle(left, Boolean(middle ?? right)),
    middle: middle && withColumnStyle(middle, Boolean(right)),
    right: right && withColumnStyle(right, false),
  };
}

const withColumnStyle = (column: Column, hasNext: boolean): Column => ({
  valueStyle: { fontSize: 16 },
  nameStyle: { whiteSpace: "normal", textAlign: "center" },
  subNameStyle: { textAlign: "center" },
  ...column,
  style: {
    flex: 1,
    alignItems: "center",
    // Aligned at the top, so that all figures are on one line.
    justifyContent: "flex-start",
    padding: "15px 4px 12px",
    // On narrow screens, a date in the last column needs more than a third of the width.
    ...(hasNext ? common.borderRight : { minWidth: "min-content" }),
  },
});
