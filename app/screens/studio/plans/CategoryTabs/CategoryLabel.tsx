import { image } from "@/common/image";
import styles from "./CategoryLabel.module.css";

export interface LabelledCategory {
  categoryName: string;
  /** In percent. */
  ratio: number | string;
  /** Shows a warning after the name. */
  isMarked?: boolean;
}

interface Props {
  category: LabelledCategory;
  color: string;
}

export const CategoryLabel = ({ category: { categoryName, ratio, isMarked }, color }: Props) => (
  <span className={styles.label} style={{ color }}>
    <span>
      {categoryName}
      {isMarked && <img src={image.strategy.warn} alt="产品金额未填写" />}
    </span>
    <small>{ratio}%</small>
  </span>
);

/** Whether the press was on the warning: a tab is a button, which can't hold another one. */
export const isOnMark = ({ target }: { target: EventTarget }): boolean => target instanceof HTMLImageElement;
