import type { ReactNode } from "react";
import { categoryColor } from "./categoryColors";
import styles from "./CategoryLabel.module.css";

interface CategoryLabelProps {
  name: string;
  /** Per cent. */
  ratio: number | string;
  /** Its position among the plan's categories. */
  index: number;
  /** Stands after the name. */
  children?: ReactNode;
}

/** A category on its tab, in the colour of its slice. */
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
