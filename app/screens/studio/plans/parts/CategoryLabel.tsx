import type { ReactNode } from "react";
import { categoryColor } from "./categoryColors";
import styles from "./CategoryLabel.module.css";

interface CategoryLabelProps {
  name: string;
  /** The category's share in percent. */
  ratio: number | string;
  /** The category's position in the plan, which determines its colour. */
  index: number;
  /** Shown after the name. */
  children?: ReactNode;
}

/** A category's name and share for its tab, in the colour of its slice of the pie. */
export function CategoryLabel({ name, ratio, index, children }: CategoryLabelProps) {
  return (
    <span className={styles.label} style={{ color: categoryColor(index) }}>
      <span>
        {name}
        {children}
      </span>
      <span>{ratio}%</span>
    </span>
  );
}
