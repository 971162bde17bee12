import { useState, type KeyboardEvent } from "react";
import { compact, image } from "@/common";
import { BaseTextInput, BaseTouchable } from "@/components/baseControls";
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
  const [isFocused, setIsFocused] = useState(false);

  const search = ({ key, nativeEvent, currentTarget }: KeyboardEvent<HTMLInputElement>) => {
    if (key !== "Enter" || nativeEvent.isComposing) return;
    currentTarget.blur();
    onSubmit();
  };
  return (
    <search className={styles.bar} style={{ height: SEARCH_BAR_HEIGHT, borderBottomWidth: border }}>
      <div className={styles.field}>
        <img src={image.search.searchIcon} alt="" width={11} height={11} />
        <BaseTextInput
          value={text}
          placeholder="请输入6位企业简码"
          aria-label="企业简码"
          maxLength={CODE_LENGTH}
          autoCorrect={false}
          enterKeyHint="search"
          onChangeText={onChangeText}
          onFocus={() => setIsFocused(true)}
          onBlur={() => setIsFocused(false)}
          onKeyDown={search}
        />
        {isFocused && text && (
          // The field keeps the focus, without which the button would be gone before the press ends.
          <BaseTouchable
            className={styles.clear}
            aria-label="清空"
            onPointerDown={(event) => event.preventDefault()}
            onMouseDown={(event) => event.preventDefault()}
            onPress={() => onChangeText("")}
          >
            <img src={image.search.clearIcon} alt="" width={13} height={13} />
          </BaseTouchable>
        )}
      </div>
      <BaseTouchable className={styles.cancel} onPress={onCancel}>
        取消
      </BaseTouchable>
    </search>
  );
}
