import { useImperativeHandle, useRef, type ComponentProps, type CSSProperties, type Ref } from "react";
import styles from "./BaseTextInput.module.css";
import { checkText } from "./checkText";
import { inputModeOf, type KeyboardType } from "./keyboards";
import { useContentHeight } from "./useContentHeight";
import type { ValidResult, ValidSettings } from "./ValidSettings";

export interface TextField {
  focus(): void;
  blur(): void;
  /** Puts the caret or the selection there. */
  select(start: number, end?: number): void;
  /** What the settings say about the present text. */
  valid(): ValidResult;
}

export interface BaseTextInputProps extends Omit<ComponentProps<"input">, "ref" | "value" | "onChange" | "type" | "autoCorrect"> {
  value?: string;
  onChangeText?: (text: string) => void;
  placeholderTextColor?: string;
  keyboardType?: KeyboardType;
  multiline?: boolean;
  numberOfLines?: number;
  /** The text area grows with its text. */
  autoHeight?: boolean;
  /** Hides what is typed. */
  secureTextEntry?: boolean;
  editable?: boolean;
  autoCorrect?: boolean;
  valid?: ValidSettings;
  ref?: Ref<TextField>;
}

export function BaseTextInput(props: BaseTextInputProps) {
  const {
    value = "",
    onChangeText,
    placeholderTextColor,
    keyboardType,
    multiline = false,
    numberOfLines = 1,
    autoHeight = false,
    secureTextEntry = false,
    editable = true,
    autoCorrect = true,
    valid,
    ref,
    className = "",
    style,
    ...others
  } = props;
  const field = useRef<HTMLInputElement & HTMLTextAreaElement>(null);
  useContentHeight(field, value, multiline && autoHeight);

  useImperativeHandle(ref, () => ({
    focus: () => field.current?.focus(),
    blur: () => field.current?.blur(),
    select: (start, end = start) => field.current?.setSelectionRange(start, end),
    valid: () => checkText(value, valid),
  }));

  const common = {
    ...others,
    ref: field,
    value,
    readOnly: !editable,
    inputMode: inputModeOf(keyboardType),
    className: `${styles.field} ${className}`,
    style: placeholderTextColor ? ({ "--placeholder": placeholderTextColor, ...style } as CSSProperties) : style,
    onChange: (event: { target: { value: string } }) => onChangeText?.(event.target.value),
    ...(!autoCorrect && { autoCorrect: "off", autoCapitalize: "off", spellCheck: false }),
  };
  if (multiline) return <textarea {...(common as ComponentProps<"textarea">)} rows={numberOfLines} />;
  return <input {...common} type={secureTextEntry ? "password" : "text"} onKeyDown={leaveOnReturn} />;
}

/** The return key of a one-line field puts the keyboard away. */
function leaveOnReturn(event: React.KeyboardEvent<HTMLInputElement>): void {
  if (event.key === "Enter" && !event.nativeEvent.isComposing) event.currentTarget.blur();
}
