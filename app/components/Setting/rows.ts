import type { ComponentType } from "react";
import { DateRow } from "./DateRow";
import { AreaRow, InputRow } from "./FieldRows";
import { CheckboxRow, SwitchRow } from "./MarkRows";
import { PressRow } from "./PressRow";
import { InfoRow, TagRow, TitleRow } from "./ReadingRows";
import type { RowProps } from "./RowProps";
import type { SettingType } from "./SettingProps";

const rows: Record<SettingType, ComponentType<RowProps>> = {
  button: PressRow,
  selector: PressRow,
  input: InputRow,
  areaInput: AreaRow,
  date: DateRow,
  checkbox: CheckboxRow,
  switch: SwitchRow,
  tag: TagRow,
  title: TitleRow,
};

/** Rows without a known type are read-only. */
export const rowOf = (type?: SettingType): ComponentType<RowProps> => (type && rows[type]) ?? InfoRow;
