import type { CSSProperties, ReactElement, ReactNode } from "react";
import type { KeyboardType } from "../baseControls/keyboards";
import type { ValidSettings } from "../baseControls/ValidSettings";

export type SettingType = "button" | "input" | "areaInput" | "date" | "selector" | "checkbox" | "switch" | "tag" | "title";

export type SettingValue = string | number | boolean | ReactElement | null | undefined;

/** One of the app's own pictures, or any picture with its size. */
export type SettingIcon = string | { uri?: string; width?: number; height?: number };

/** What a row shows. */
export interface SettingItem {
  name?: string;
  value?: SettingValue;
  placeholder?: string;
  icon?: SettingIcon;
  /** Stands right after the value. */
  unit?: string;
  keyboardType?: KeyboardType;
  /** What the phone may fill in, as browsers name it: "one-time-code". */
  autoComplete?: string;
  maxLength?: number;
  /** The row grows with its content. */
  multiline?: boolean;
  /** False: an input row without icon, name and star. */
  showLeft?: boolean;
  onFocus?: () => void;
  onBlur?: () => void;
}

interface Visible {
  visible?: boolean;
}

/** How a row looks and what it tells its owner. */
interface SettingRowProps {
  /** Without one, the row shows a name and a value. */
  type?: SettingType;
  /** The arrow at the right end. */
  indicator?: Visible;
  /** A picture before the value. */
  indicatorLeft?: Visible & { icon?: string; style?: CSSProperties };
  /** The line under the row. */
  divider?: Visible & { style?: CSSProperties };
  dividerVisible?: boolean;
  /** Switch rows hand over their new value. */
  onPress?: (value?: boolean) => void;
  /** Of switch rows: the press only asks for the change, and the switch moves once the value does. */
  followsValue?: boolean;
  onLongPress?: () => void;
  /** The value was pressed, in rows that are not pressed as a whole. */
  onRightPress?: () => void;
  require?: boolean;
  numberOfLines?: number;
  nameNumberOfLines?: number;
  nameStyle?: CSSProperties;
  valueStyle?: CSSProperties;
  textStyle?: CSSProperties;
  style?: CSSProperties;
  unitStyle?: CSSProperties;
  /** The unit looks like the value; true when absent. */
  unitSameValueStyle?: boolean;
  phtColor?: string;
  /** Of the part to the right of the name. */
  holdStyle?: CSSProperties;
  /** Without the space at both sides. */
  full?: boolean;
  width?: number;
  readonly?: boolean;
  valid?: ValidSettings;
  onChangeText?: (text: string) => void;
  /** Told nothing when the date was emptied. */
  onChangeDate?: (date: Date | undefined) => void;
  /** Of dates: the form needs one, so that it counts as its wheel unfolds. Any other counts once the wheel was turned, and can be emptied. */
  isNeeded?: boolean;
  /** "date" or "datetime". */
  dateMode?: string;
  /** The wheel unfolds under the row, or stands in a sheet of its own. */
  showMode?: "accordion" | "modal";
  dateTimeFormatter?: string;
  /** The date at which the wheel begins while none is picked, written like the value; now when missing. */
  startDate?: string;
  checked?: boolean;
  /** Where the check mark stands. */
  left?: boolean;
  right?: boolean;
  /** The picture of the right mark, and whether presses count. */
  typeProps?: { source?: string; enable?: boolean };
  /** Told the state before the press. */
  onCheck?: (wasChecked: boolean) => void;
}

export interface SettingProps extends SettingRowProps {
  item: SettingItem;
  /** Stands at the end of an input row. */
  children?: ReactNode;
}

/** A row as cards take it: everything in one record, and the name under which the card finds the row. */
export interface SettingEntry extends SettingItem, SettingRowProps {
  ref?: string;
}
