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

/** The form row: a name at the left and, by its type, a value, a field, a date, a choice, a mark or a switch at the right. */
export class Setting extends Component<SettingProps, SettingState> implements RowOwner {
  override state: SettingState = {
    value: this.props.item?.value,
    given: this.props.item?.value,
    isChecked: this.props.checked ?? false,
    givenChecked: this.props.checked,
    isPicking: false,
  };

  readonly field = createRef<TextField>();

  static getDerivedStateFromProps({ item, checked }: SettingProps, { given, givenChecked }: SettingState): Partial<SettingState> {
    return {
      ...(!Object.is(item?.value, given) && { value: item?.value, given: item?.value }),
      ...(checked !== givenChecked && { isChecked: checked ?? false, givenChecked: checked }),
    };
  }

  /** Typing into one row of a form draws that row alone, although the form hands all of them new handlers. */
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

  /** Shows another value; switch rows move their switch. */
  select(value: SettingValue): void {
    this.setState({ value });
  }

  /** Only the icon can be changed this way. */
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
    // The keyboard would cover the wheel.
    if (isPicking && document.activeElement instanceof HTMLElement) document.activeElement.blur();
    this.setState({ isPicking });
    const { isNeeded, showMode, startDate, dateTimeFormatter } = this.props;
    // Whoever means the moment at which the wheel unfolds has nothing left to turn.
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
