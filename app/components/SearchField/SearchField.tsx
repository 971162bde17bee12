import { type ComponentProps, type CompositionEvent, type KeyboardEvent, type PointerEvent, useRef, useState } from "react";
import { image } from "@/common/image";
import { BaseTextInput } from "../baseControls/BaseTextInput";
import { BaseTouchable } from "../baseControls/BaseTouchable";
import { isReturn } from "../baseControls/typing";
import styles from "./SearchField.module.css";

interface Props extends Pick<ComponentProps<typeof BaseTextInput>, "placeholder" | "keyboardType" | "maxLength" | "autoFocus" | "style"> {
  value: string;
  /** The name of the field for screen readers. By default the placeholder. */
  label?: string;
  onChangeText: (text: string) => void;
  /** Called when the keyboard's search key is pressed, and with an empty text when the field is cleared. */
  onSubmit?: (text: string) => void;
  /** Calls `onSubmit` at every change, too, except during the composition of a Chinese character. */
  searchesWhileTyping?: boolean;
}

/** A search field with a button that clears it. */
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

/** Keeps the focus in the field while 清空 is pressed, because this button disappears when the field loses the focus. */
const preventBlur = (event: Pick<PointerEvent, "preventDefault">) => event.preventDefault();
const keepsFocus = { onPointerDown: preventBlur, onMouseDown: preventBlur };
