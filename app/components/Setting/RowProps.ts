import type { RefObject } from "react";
import type { TextField } from "../baseControls/BaseTextInput";
import type { SettingIcon, SettingProps, SettingValue } from "./SettingProps";

export interface SettingState {
  value: SettingValue;
  /** The item's value when it was last taken: while it stays the same, what was typed or picked holds. */
  given: SettingValue;
  icon?: SettingIcon;
  isChecked: boolean;
  /** The same for `checked`, which also changes when a list reuses the row for another record. */
  givenChecked?: boolean;
  isPicking: boolean;
}

/** The form row as its drawn part reaches it. */
export interface RowOwner {
  props: SettingProps;
  field: RefObject<TextField | null>;
  onCheck(): void;
  onChangeText(typed: string): void;
  onSwitch(value: boolean): void;
  pickDate(isPicking: boolean): void;
  /** Nothing empties the row. */
  onPickDate(date: Date | undefined): void;
}

/**
 * What a row is drawn from. Handlers are called through `setting.props`: a row that has nothing new to draw
 * isn't drawn again, and the handlers it was drawn with may be old.
 */
export interface RowProps extends SettingProps, SettingState {
  setting: RowOwner;
}
