import {
  useImperativeHandle,
  useRef,
  type ChangeEvent,
  type ComponentProps,
  type CSSProperties,
  type FocusEvent,
  type KeyboardEvent,
  type Ref,
} from "react";
import { checkText } from "./checkText";
import { inputModeOf, keyboardOf, MOBILE_DIGITS, textFilters, type KeyboardType } from "./keyboards";
import { findNextField, isReturn, keepCaret } from "./typing";
import type { ValidResult, ValidSettings } from "./ValidSettings";
import styles from "./BaseTextInput.module.css";

export interface TextField {
  focus(): void;
  blur(): void;
  /** Validates the current text. */
  valid(): ValidResult;
}

export interface BaseTextInputProps extends Omit<ComponentProps<"input">, "ref" | "value" | "onChange" | "type" | "autoCorrect"> {
  value?: string;
  onChangeText?: (text: string) => void;
  placeholderTextColor?: string;
  /**
   * "number-pad" accepts only digits, "integer" a whole number, "two-decimals" an amount or a percentage, and
   * "phone-pad" a mobile number in any notation. "code" and "email-address" remove blanks.
   */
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
    maxLength,
    ref,
    className = "",
    style,
    ...others
  } = props;
  const field = useRef<HTMLInputElement & HTMLTextAreaElement>(null);

  useImperativeHandle(ref, () => ({
    focus: () => field.current?.focus(),
    blur: () => field.current?.blur(),
    valid: () => checkText(value, valid),
  }));

  const keyboard = keyboardOf(keyboardType, valid?.type);
  const filter = textFilters[keyboard];
  const maxCharacters = keyboard === "phone-pad" ? MOBILE_DIGITS : (maxLength ?? Infinity);
  const change = ({ target }: ChangeEvent<HTMLInputElement | HTMLTextAreaElement>) => {
    keepCaret(target);
    if (!filter) return onChangeText?.(target.value);
    const text = filter(target.value);
    // Longer numbers are rejected, because cutting them would give another person's number. A stored number that is too
    // long can still be shortened key by key.
    if (text.length <= maxCharacters || text.length < value.length) onChangeText?.(text);
  };
  const common = {
    ...others,
    ref: field,
    value,
    readOnly: !editable,
    // Not set if there is a filter, because the browser would also count the blanks that the filter removes.
    maxLength: filter ? undefined : maxLength,
    inputMode: inputModeOf(keyboard),
    className: `${styles.field} ${className}`,
    style: placeholderTextColor ? ({ "--placeholder": placeholderTextColor, ...style } as CSSProperties) : style,
    onChange: change,
    ...(!autoCorrect && { autoCorrect: "off", autoCapitalize: "off", spellCheck: false }),
  };
  if (multiline) {
    const area = common as ComponentProps<"textarea">;
    return autoHeight ? <GrowingArea {...area} /> : <textarea {...area} rows={numberOfLines} />;
  }
  const focus = (event: FocusEvent<HTMLInputElement>) => {
    // Labels the return key "next" or "done", depending on what it does.
    event.currentTarget.enterKeyHint = others.enterKeyHint ?? (findNextField(event.currentTarget) ? "next" : "done");
    others.onFocus?.(event);
  };
  return <input onKeyDown={focusNextField} {...common} type={secureTextEntry ? "password" : "text"} onFocus={focus} />;
}

/** An invisible copy of the text sets the height of the box, so that all of the text is visible. */
function GrowingArea({ className, style, value, ...others }: ComponentProps<"textarea">) {
  return (
    <span className={`${className} ${styles.growing}`} style={style} data-text={`${String(value || (others.placeholder ?? ""))} `}>
      <textarea {...others} value={value} rows={1} className={styles.field} />
    </span>
  );
}

/** The return key focuses the next field. In the last one it closes the keyboard. */
function focusNextField(event: KeyboardEvent<HTMLInputElement>): void {
  if (!isReturn(event)) return;
  event.preventDefault();
  const next = findNextField(event.currentTarget);
  if (next) next.focus();
  else event.currentTarget.blur();
}
