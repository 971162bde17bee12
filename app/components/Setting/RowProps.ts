import type { Setting, SettingState } from "./Setting";
import type { SettingProps } from "./SettingProps";

/**
 * What a row is drawn from. Handlers are called through `setting.props`: a row that has nothing new to draw
 * isn't drawn again, and the handlers it was drawn with may be old.
 */
export interface RowProps extends SettingProps, SettingState {
  setting: Setting;
}
