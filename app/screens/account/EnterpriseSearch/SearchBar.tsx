import { compact } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import { SearchField } from "@/uiKit";
import styles from "./SearchBar.module.css";

interface SearchBarProps {
  text: string;
  onChangeText: (text: string) => void;
  /** The keyboard's search key was pressed. */
  onSubmit: () => void;
  onCancel: () => void;
}

const { border, page } = compact.common;

export const SEARCH_BAR_HEIGHT = page.navigationBarHeight + border;

const CODE_LENGTH = 6;

export function SearchBar({ text, onChangeText, onSubmit, onCancel }: SearchBarProps) {
  return (
    <div className={styles.bar} style={{ height: SEARCH_BAR_HEIGHT, borderBottomWidth: border }}>
      <SearchField
        value={text}
        placeholder="请输入6位企业简码"
        label="企业简码"
        maxLength={CODE_LENGTH}
        onChangeText={onChangeText}
        onSubmit={onSubmit}
      />
      <BaseTouchable className={styles.cancel} onPress={onCancel}>
        取消
      </BaseTouchable>
    </div>
  );
}
