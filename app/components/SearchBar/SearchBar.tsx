import type { ComponentProps } from "react";
import { compact } from "@/common/compact";
import { image } from "@/common/image";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { SearchField } from "../SearchField/SearchField";
import styles from "./SearchBar.module.css";

interface SearchBarProps extends ComponentProps<typeof SearchField> {
  onCancel: () => void;
  /** Without it, no back arrow shows. */
  onBack?: () => void;
}

const { border, page } = compact.common;

export const SEARCH_BAR_HEIGHT = page.navigationBarHeight + border;

/** Replaces the header of a search screen. */
export function SearchBar({ onCancel, onBack, ...field }: SearchBarProps) {
  return (
    <div className={styles.bar} style={{ height: SEARCH_BAR_HEIGHT, borderBottomWidth: border }}>
      {onBack && (
        <BaseTouchable className={styles.back} aria-label="返回" onPress={onBack}>
          <img src={image.icon.backBlack} alt="" />
        </BaseTouchable>
      )}
      <SearchField {...field} />
      <BaseTouchable className={styles.cancel} onPress={onCancel}>
        取消
      </BaseTouchable>
    </div>
  );
}
