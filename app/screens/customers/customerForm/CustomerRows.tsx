import { type Ref, useRef, useState } from "react";
import { DateX } from "@/common";
import type { CardForm } from "@/components/Card/CardForm";
import type { SettingEntry } from "@/components/Setting/SettingProps";
import type { CustomerForm } from "@/net/records/Customer";
import { ActionSheet } from "@/screen/ActionSheet/ActionSheet";
import { Card } from "@/uiKit";
import { AreaPicker } from "./AreaPicker";
import { codesOf, type FormField, formRow } from "./formRows";

/** The props that the screen passes to the rows of its form. */
export interface FormProps {
  ref: Ref<CardForm>;
  record: CustomerForm;
  onChange: (fields: CustomerForm) => void;
  onChooseSource: () => void;
}

interface CustomerRowsProps extends FormProps {
  groups: readonly (readonly FormField[])[];
  /** Settings that replace the usual ones of a row in this form. */
  changes?: { [Field in FormField]?: Partial<SettingEntry> };
}

/** The rows of a customer form, with the sheets in which the adviser chooses values. */
export function CustomerRows({ ref, record, groups, changes, onChange, onChooseSource }: CustomerRowsProps) {
  const sheet = useRef<ActionSheet>(null);
  const [isPickingArea, setPickingArea] = useState(false);

  const open = (field: FormField) => {
    if (field === "source") onChooseSource();
    if (field === "city") setPickingArea(true);
    const codes = codesOf(field);
    if (codes.length === 0) return;
    const choices = codes.map(([code, name]) => ({ name, onPress: () => onChange({ [field]: code, [`${field}Str`]: name }) }));
    sheet.current?.show({ title: `选择${formRow(field, record).name}`, choices });
  };
  const entry = (field: FormField): SettingEntry => {
    const row = formRow(field, record);
    return {
      ...row,
      ...changes?.[field],
      onPress: () => open(field),
      onChangeText: (text) => onChange({ [field]: text }),
      onChangeDate: (date) => onChange({ [field]: date ? new DateX(date.getTime()).format(row.dateTimeFormatter) : null }),
    };
  };
  return (
    <>
      <Card ref={ref} type="setting" data={{ data: groups.map((fields) => fields.map(entry)) }} />
      <ActionSheet ref={sheet} />
      <AreaPicker
        isOpen={isPickingArea}
        area={[record.province, record.city]}
        onCancel={() => setPickingArea(false)}
        onConfirm={(fields) => {
          setPickingArea(false);
          onChange(fields);
        }}
      />
    </>
  );
}
