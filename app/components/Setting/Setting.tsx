import { Component, createRef } from "react";
import { DateX, isEmpty, objectUtils } from "@/common";
import type { TextField } from "../baseControls/BaseTextInput";
import type { ValidResult } from "../baseControls/ValidSettings";
import { arePropsEqual } from "./arePropsEqual";
import { readDate } from "./readDate";
import type { RowOwner, SettingState } from "./RowProps";
import { rowOf } from "./rows";
import type { SettingIcon, SettingProps, SettingValue } from "./SettingProps";

const fields = new Set(["input", "areaInput"]);

/**
 * A row of a form, with its name at the left. The type decides what shows at the right: a value, a field, a date, a choice,
 * a mark or a switch.
 */
export class Setting extends Component<SettingProps, SettingState> implements RowOwner {
  override state: SettingState = {
    value: this.props.item?.value,
    lastValue: this.props.item?.value,
    isChecked: this.props.checked ?? false,
    lastChecked: this.props.checked,
    isPicking: false,
  };

  readonly field = createRef<TextField>();

  static getDerivedStateFromProps({ item, checked }: SettingProps, { lastValue, lastChecked }: SettingState): Partial<SettingState> {
    return {
      ...(!Object.is(item?.value, lastValue) && { value: item?.value, lastValue: item?.value }),
      ...(checked !== lastChecked && { isChecked: checked ?? false, lastChecked: checked }),
    };
  }

  /** Typing renders only the row that changes, although the form passes new handlers to all of its rows. */
  override shouldComponentUpdate(props: SettingProps, state: SettingState): boolean {
    return !arePropsEqual(this.props, props) || !arePropsEqual(this.state, state);
  }

  getType() {
    return this.props.type;
  }

  focus(): void {
    this.field.current?.focus();
  }

  blur(): void {
    this.field.current?.blur();
  }

  childInput(): TextField | null {
    return this.field.current;
  }

  valid(): ValidResult {
    const { type = "", item, valid } = this.props;
    if (fields.has(type)) return this.field.current?.valid() ?? { validable: false };
    const isMissing = type === "selector" && valid?.nullable === false && isEmpty(this.state.value);
    return isMissing ? { validable: true, valid: false, msg: valid.hint || `请选择${item.name ?? ""}` } : { validable: false };
  }

  /** Sets the value, or the position of a switch. */
  select(value: SettingValue): void {
    this.setState({ value });
  }

  /** Changes the icon if `key` is "icon". Other keys are ignored. */
  change(value: SettingIcon, key: string): void {
    if (key === "icon") this.setState({ icon: value });
  }

  onCheck(): void {
    const { isChecked } = this.state;
    this.props.onCheck?.(isChecked);
    this.setState({ isChecked: !isChecked });
  }

  onChangeText(typed: string): void {
    const text = objectUtils.removeEmojis(typed);
    this.setState({ value: text });
    this.props.onChangeText?.(text);
  }

  onSwitch(value: boolean): void {
    const { followsValue, onPress } = this.props;
    if (!followsValue) this.setState({ value });
    onPress?.(value);
  }

  pickDate(isPicking: boolean): void {
    // Closes the keyboard, which would cover the wheel.
    if (isPicking && document.activeElement instanceof HTMLElement) document.activeElement.blur();
    this.setState({ isPicking });
    const { isNeeded, showMode, startDate, dateTimeFormatter } = this.props;
    // Selects the initial date, so that nobody has to turn the wheel for it.
    if (isPicking && isNeeded && showMode !== "modal" && isEmpty(this.state.value)) this.onPickDate(readDate(startDate, dateTimeFormatter));
  }

  onPickDate(date: Date | undefined): void {
    const { dateTimeFormatter = "YYYY-MM-DD", showMode, onChangeDate } = this.props;
    this.setState({ value: date && new DateX(date.getTime()).format(dateTimeFormatter) });
    if (showMode === "modal") this.pickDate(false);
    onChangeDate?.(date);
  }

  override render() {
    const Row = rowOf(this.props.type);
    return <Row {...this.props} {...this.state} setting={this} />;
  }
}
