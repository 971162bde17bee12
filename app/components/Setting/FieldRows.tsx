import { objectUtils } from "@/common";
import { BaseTextInput, type BaseTextInputProps } from "../baseControls/BaseTextInput";
import { Label, Line, settingText } from "./rowParts";
import type { RowProps } from "./RowProps";
import styles from "./Setting.module.css";

/** Returns the props of the text field in an `InputRow` or `AreaRow`. */
function fieldOf({ setting, item, value, valid, readonly = false, require, phtColor, valueStyle }: RowProps): BaseTextInputProps {
  const { name, placeholder, unit, keyboardType, autoComplete, maxLength } = item;
  return {
    ref: setting.field,
    value: objectUtils.removeEmojis(settingText(value)),
    placeholder,
    placeholderTextColor: phtColor,
    keyboardType,
    autoComplete,
    maxLength,
    secureTextEntry: valid?.type === "password",
    editable: !readonly,
    autoCorrect: false,
    valid: { ...valid, field: name },
    style: valueStyle,
    onChangeText: (text) => setting.onChangeText(text),
    onFocus: () => setting.props.item.onFocus?.(),
    onBlur: () => setting.props.item.onBlur?.(),
    "aria-label": name || placeholder,
    "aria-description": unit,
    "aria-required": require,
  };
}

/** A row with a single-line field. A press anywhere in the row focuses it. */
export function InputRow(props: RowProps) {
  const { item, valueStyle, unitStyle, unitSameValueStyle = true, holdStyle, full, width, children } = props;
  return (
    <label className={styles.row} data-entered data-full={full} style={{ width }}>
      {item.showLeft !== false && <Label {...props} />}
      <span className={styles.hold} style={holdStyle}>
        <BaseTextInput {...fieldOf(props)} className={styles.field} />
        {item.unit && (
          <span className={styles.unit} style={unitSameValueStyle ? valueStyle : unitStyle}>
            {item.unit}
          </span>
        )}
        {children}
      </span>
      <Line {...props} />
    </label>
  );
}

/** A row for longer texts. As soon as there is a text, it takes the whole width. */
export function AreaRow(props: RowProps) {
  const field = fieldOf(props);
  const { value = "", maxLength } = field;
  return (
    <label className={`${styles.row} ${styles.area}`} data-filled={value !== ""}>
      <Label {...props} />
      <BaseTextInput {...field} multiline autoHeight className={styles.field} />
      {maxLength && (
        <span className={styles.count}>
          {value.length}/{maxLength}
        </span>
      )}
      <Line {...props} />
    </label>
  );
}
