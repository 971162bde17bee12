import type { CSSProperties, ReactElement, ReactNode } from "react";
import type { KeyboardType } from "../baseControls/keyboards";
import type { ValidSettings } from "../baseControls/ValidSettings";

export type SettingType = "button" | "input" | "areaInput" | "date" | "selector" | "checkbox" | "switch" | "tag" | "title";

export type SettingValue = string | number | boolean | ReactElement | null | undefined;

/** The address of a picture, or an address with a size. */
export type SettingIcon = string | { uri?: string; width?: number; height?: number };

export interface SettingItem {
  name?: string;
  value?: SettingValue;
  placeholder?: string;
  icon?: SettingIcon;
  /** Shows after the value. */
  unit?: string;
  keyboardType?: KeyboardType;
  /** The browser's `autocomplete` value, such as "one-time-code". */
  autoComplete?: string;
  maxLength?: number;
  /** The row grows with its value. */
  multiline?: boolean;
  /** If false, an input row has no icon, name or star. */
  showLeft?: boolean;
  onFocus?: () => void;
  onBlur?: () => void;
}

interface Visible {
  visible?: boolean;
}

/** The look and the callbacks of a row. */
interface SettingRowProps {
  /** By default a read-only row. */
  type?: SettingType;
  /** The arrow at the right end. */
  indicator?: Visible;
  /** An icon before the value. */
  indicatorLeft?: Visible & { icon?: string; style?: CSSProperties };
  divider?: Visible & { style?: CSSProperties };
  dividerVisible?: boolean;
  /** Switch rows pass their new value. */
  onPress?: (value?: boolean) => void;
  /** For switch rows: a press only calls `onPress`, and the switch moves once the value has changed. */
  followsValue?: boolean;
  onLongPress?: () => void;
  /** Called when the value is pressed, in read-only rows. */
  onRightPress?: () => void;
  require?: boolean;
  numberOfLines?: number;
  nameNumberOfLines?: number;
  nameStyle?: CSSProperties;
  valueStyle?: CSSProperties;
  textStyle?: CSSProperties;
  style?: CSSProperties;
  unitStyle?: CSSProperties;
  /** If false, the unit has the style `unitStyle` instead of `valueStyle`. */
  unitSameValueStyle?: boolean;
  phtColor?: string;
  /** The style of the part to the right of the name. */
  holdStyle?: CSSProperties;
  /** Removes the space at both sides. */
  full?: boolean;
  width?: number;
  readonly?: boolean;
  valid?: ValidSettings;
  onChangeText?: (text: string) => void;
  /** Called without a date when the date was cleared. */
  onChangeDate?: (date: Date | undefined) => void;
  /**
   * For required dates: unfolding the wheel selects its initial date. If false, the adviser selects a date by turning
   * the wheel or pressing 确定, and can clear it.
   */
  isNeeded?: boolean;
  dateMode?: "date" | "datetime";
  /** Shows the wheel below the row or in a modal sheet. */
  showMode?: "accordion" | "modal";
  dateTimeFormatter?: string;
  /** The initial date of the wheel, in the format of the value. By default now. */
  startDate?: string;
  checked?: boolean;
  /** Show the check mark at the left or the right. */
  left?: boolean;
  right?: boolean;
  /** The picture of the right check mark, and whether the row can be pressed. */
  typeProps?: { source?: string; enable?: boolean };
  /** Called with the state before the press. */
  onCheck?: (wasChecked: boolean) => void;
}

export interface SettingProps extends SettingRowProps {
  item: SettingItem;
  /** Shows at the end of an input row. */
  children?: ReactNode;
}

/** A row as one record, for the `Card` component, which finds the row by `ref`. */
export interface SettingEntry extends SettingItem, SettingRowProps {
  ref?: string;
}
