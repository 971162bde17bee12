import type { LayoutSlots } from "@/common/productItemModel/layoutfieldsParse";
import styles from "./SlotFigures.module.css";

export const figureSlots = ["stress_one", "stress_two"] as const;

interface Props {
  slots: LayoutSlots;
  /** The slots to show, even if they are empty. */
  shown?: readonly (typeof figureSlots)[number][];
  className?: string;
}

/** The highlighted values of a layout, side by side. */
export const SlotFigures = ({ slots, shown = figureSlots, className = "" }: Props) => (
  <span className={`${styles.figures} ${className}`}>
    {shown.map((code) => (
      <span key={code} className={styles[code]}>
        <span>{slots[code]?.name || "-"}</span>
        <strong>{slots[code]?.value || "-"}</strong>
      </span>
    ))}
  </span>
);
