import { type ComponentProps, type CompositionEvent, type KeyboardEvent, type PointerEvent, useRef, useState } from "react";
import { image } from "@/common/image";
import { BaseTextInput } from "../baseControls/BaseTextInput";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { isReturn } from "../baseControls/typing";
import styles from "./SearchField.module.css";

interface Props extends Pick<ComponentProps<typeof BaseTextInput>, "placeholder" | "keyboardType" | "maxLength" | "autoFocus" | "style"> {
  value: string;
  /** What a screen reader calls the field, where the placeholder doesn't say it. */
  label?: string;
  onChangeText: (text: string) => void;
  /** The keyboard's search key was pressed, or the text cleared: what was found for it goes, too. */
  onSubmit?: (text: string) => void;
  /** Submits with every change, but not while a character is being chosen. */
  searchesWhileTyping?: boolean;
}

/** The field with the magnifying glass. What is typed can be cleared with one tap. */
export function SearchField({ value, label, placeholder, style, onChangeText, onSubmit, searchesWhileTyping, ...others }: Props) {
  const [isFocused, setIsFocused] = useState(false);
  const isComposing = useRef(false);

  const search = (event: KeyboardEvent<HTMLInputElement>) => {
    if (!isReturn(event)) return;
    event.currentTarget.blur();
    onSubmit?.(value);
  };
  const change = (text: string) => {
    onChangeText(text);
    if (searchesWhileTyping && !isComposing.current) onSubmit?.(text);
  };
  const endComposition = ({ currentTarget }: CompositionEvent<HTMLInputElement>) => {
    isComposing.current = false;
    if (searchesWhileTyping) onSubmit?.(currentTarget.value);
  };
  const clear = () => {
    onChangeText("");
    onSubmit?.("");
  };
  return (
    <search className={styles.field} style={style}>
      <img src={image.search.searchIcon} alt="" width={11} height={11} />
      <BaseTextInput
        {...others}
        value={value}
        placeholder={placeholder}
        aria-label={label ?? placeholder}
        autoCorrect={false}
        autoComplete="off"
        enterKeyHint="search"
        onChangeText={change}
        onCompositionStart={() => void (isComposing.current = true)}
        onCompositionEnd={endComposition}
        onFocus={() => setIsFocused(true)}
        onBlur={() => setIsFocused(false)}
        onKeyDown={search}
      />
      {isFocused && value && (
        <BaseTouchable className={styles.clear} aria-label="清空" {...keepsFocus} onPress={clear}>
          <img src={image.search.clearIcon} alt="" width={13} height={13} />
        </BaseTouchable>
      )}
    </search>
  );
}

/** Without the focus in the field the button would be gone before the press ends. */
const keep = (event: Pick<PointerEvent, "preventDefault">) => event.preventDefault();
const keepsFocus = { onPointerDown: keep, onMouseDown: keep };
