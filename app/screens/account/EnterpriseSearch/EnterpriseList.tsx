/*
 * Draws enterprises as rows, below a heading if there is a title, and passes the whole pressed
 * enterprise to the caller. The short codes serve as keys, so they must be unique within a list.
 */
import type { EnterpriseInfo } from "@/common/EnterpriseInfo";
import { BaseTouchable } from "@/components/baseControls";
import styles from "./EnterpriseList.module.css";

interface EnterpriseListProps {
  title?: string;
  enterprises: readonly EnterpriseInfo[];
  onPress: (enterprise: EnterpriseInfo) => void;
}

export function EnterpriseList({ title, enterprises, onPress }: EnterpriseListProps) {
  return (
    <section className={styles.list}>
      {title && <h2>{title}</h2>}
      {enterprises.map((enterprise) => (
        <BaseTouchable key={enterprise.shortCode} isRow className={styles.row} onPress={() => onPress(enterprise)}>
          {enterprise.shortBy}
          <small>{enterprise.shortCode}</small>
        </BaseTouchable>
      ))}
    </section>
  );
}
