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
import { fieldAfter, isReturn, keepCaret } from "./typing";
import type { ValidResult, ValidSettings } from "./ValidSettings";
import styles from "./BaseTextInput.module.css";

export interface TextField {
  focus(): void;
  blur(): void;
  /** What the settings say about the present text. */
  valid(): ValidResult;
}

export interface BaseTextInputProps extends Omit<ComponentProps<"input">, "ref" | "value" | "onChange" | "type" | "autoCorrect"> {
  value?: string;
  onChangeText?: (text: string) => void;
  placeholderTextColor?: string;
  /** "number-pad" takes nothing but digits, "integer" a whole number, "two-decimals" an amount or a percentage, "phone-pad" a mobile number, however it is written, "code" and "email-address" no blanks. */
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
  const longest = keyboard === "phone-pad" ? MOBILE_DIGITS : (maxLength ?? Infinity);
  const change = ({ target }: ChangeEvent<HTMLInputElement | HTMLTextAreaElement>) => {
    keepCaret(target);
    if (!filter) return onChangeText?.(target.value);
    const text = filter(target.value);
    // Cut to its length, a longer number would be somebody else's. One that was stored can be mended key by key.
    if (text.length <= longest || text.length < value.length) onChangeText?.(text);
  };
  const common = {
    ...others,
    ref: field,
    value,
    readOnly: !editable,
    // The browser would count the blanks of a number that is pasted.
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
    // The keyboard that comes up now names its return key after what that does.
    event.currentTarget.enterKeyHint = others.enterKeyHint ?? (fieldAfter(event.currentTarget) ? "next" : "done");
    others.onFocus?.(event);
  };
  return <input onKeyDown={goOn} {...common} type={secureTextEntry ? "password" : "text"} onFocus={focus} />;
}

/** An unseen copy of the text gives the box its height, so that nothing typed scrolls out of sight. */
function GrowingArea({ className, style, value, ...others }: ComponentProps<"textarea">) {
  return (
    <span className={`${className} ${styles.growing}`} style={style} data-text={`${String(value || (others.placeholder ?? ""))} `}>
      <textarea {...others} value={value} rows={1} className={styles.field} />
    </span>
  );
}

/** The return key of a one-line field leads to the next one; that of the last puts the keyboard away. */
function goOn(event: KeyboardEvent<HTMLInputElement>): void {
  if (!isReturn(event)) return;
  event.preventDefault();
  const next = fieldAfter(event.currentTarget);
  if (next) next.focus();
  else event.currentTarget.blur();
}
