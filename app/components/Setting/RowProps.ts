import type { RefObject } from "react";
import type { TextField } from "../baseControls/BaseTextInput";
import type { SettingIcon, SettingProps, SettingValue } from "./SettingProps";

export interface SettingState {
  value: SettingValue;
  /** The last `item.value`. As long as it stays the same, the typed or picked value is kept. */
  lastValue: SettingValue;
  icon?: SettingIcon;
  isChecked: boolean;
  /**
   * The last `checked`. `isChecked` is kept until `checked` changes, for example because a list reuses the row for
   * another record.
   */
  lastChecked?: boolean;
  isPicking: boolean;
}

/** The methods of `Setting` that its rows call. */
export interface RowOwner {
  props: SettingProps;
  field: RefObject<TextField | null>;
  onCheck(): void;
  onChangeText(typed: string): void;
  onSwitch(value: boolean): void;
  pickDate(isPicking: boolean): void;
  /** Undefined clears the date. */
  onPickDate(date: Date | undefined): void;
}

/**
 * The props of the rows. Call handlers through `setting.props`: `Setting` doesn't render again if only a handler has
 * changed, so the handlers in these props may be outdated.
 */
export interface RowProps extends SettingProps, SettingState {
  setting: RowOwner;
}
