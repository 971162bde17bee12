import type { CSSProperties, ReactNode } from "react";
import { style as common } from "@/common/style";
import styles from "./HolyGrail.module.css";

/** A figure with its name and an optional remark. */
export interface Column {
  value?: ReactNode;
  name?: string;
  subName?: string;
  style?: CSSProperties;
  valueStyle?: CSSProperties;
  nameStyle?: CSSProperties;
  subNameStyle?: CSSProperties;
}

export interface Columns {
  left?: Column;
  middle?: Column;
  right?: Column;
}

interface HolyGrailProps {
  data: Columns;
  marginHorizontal?: number;
  /** Keeps the right figure on one line. */
  rightSingle?: boolean;
  style?: CSSProperties;
}

/** Up to three figures side by side. */
export function HolyGrail({ data: { left, middle, right }, marginHorizontal = 0, rightSingle = false, style }: HolyGrailProps) {
  return (
    <div className={styles.row} style={{ ...common.borderBottom, margin: `0 ${marginHorizontal}px`, ...style }}>
      {left && <Figure {...left} className={styles.left} isSingle />}
      {middle && <Figure {...middle} isSingle />}
      {right && <Figure {...right} isSingle={rightSingle} />}
    </div>
  );
}

function Figure({ value, name, subName, className = "", isSingle, ...looks }: Column & { className?: string; isSingle: boolean }) {
  return (
    <div className={`${styles.column} ${className}`} style={looks.style}>
      <div className={`${styles.value} ${isSingle ? styles.single : ""}`} style={looks.valueStyle}>
        {value}
      </div>
      <div className={`${styles.name} ${styles.single}`} style={looks.nameStyle}>
        {name}
      </div>
      {subName && (
        <div className={styles.name} style={looks.subNameStyle}>
          {subName}
        </div>
      )}
    </div>
  );
}
