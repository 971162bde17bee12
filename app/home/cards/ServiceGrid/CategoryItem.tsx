import { asNumber, asString } from "@/common/outsideValues";
import { BaseTouchable } from "@/components/baseControls";
import { RemotePicture } from "@/components/Image/RemotePicture";
import type { ServiceCategory } from "@/store/slices/service";
import styles from "./CategoryItem.module.css";

/** The number of characters that fit below the icon. */
const NAME_LENGTH = 5;

/** Four categories fit in a row by default. */
const cellWidth = (width?: number) => (width === undefined ? "25%" : `calc(${width} * var(--unit))`);

export function CategoryItem({ category, onPress }: { category: ServiceCategory; onPress: () => void }) {
  const { name, icon, width } = category;
  return (
    <BaseTouchable className={styles.category} style={{ width: cellWidth(asNumber(width)) }} onPress={onPress}>
      <span className={styles.icon}>
        <RemotePicture uri={icon} resizeMode="contain" />
      </span>
      <span>{(asString(name) || "-").slice(0, NAME_LENGTH)}</span>
    </BaseTouchable>
  );
}
