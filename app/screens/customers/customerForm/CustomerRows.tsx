import { type Ref, useRef, useState } from "react";
import { DateX, enumType, theme } from "@/common";
import type { CardForm } from "@/components/Card/CardForm";
import type { SettingEntry } from "@/components/Setting/SettingProps";
import type { CustomerForm } from "@/net/records/Customer";
import { ActionSheet } from "@/screen/ActionSheet/ActionSheet";
import { Card } from "@/uiKit";
import { AreaPicker } from "./AreaPicker";
import { type FormField, formRow } from "./formRows";

/** What the rows need of the screen that they stand on. */
export interface FormProps {
  ref: Ref<CardForm>;
  record: CustomerForm;
  onChange: (fields: CustomerForm) => void;
  onChooseSource: () => void;
}

interface CustomerRowsProps extends FormProps {
  groups: readonly (readonly FormField[])[];
  /** What one form says otherwise than the other. */
  changes?: { [Field in FormField]?: Partial<SettingEntry> };
}

/** The rows that a tap opens a sheet for, with the texts of their codes. */
const codeTables: { [Field in FormField]?: Readonly<Record<string, string>> } = {
  gender: enumType.gender,
  contactTime: enumType.investor.timeContact,
  intention: enumType.investor.intention,
  investmentPreference: enumType.investor.preference,
};

/** What is known of a customer, row by row, with all that it takes to fill them in. */
export function CustomerRows({ ref, record, groups, changes, onChange, onChooseSource }: CustomerRowsProps) {
  const sheet = useRef<ActionSheet>(null);
  const [asked, setAsked] = useState<FormField>("gender");
  const [isPickingArea, setPickingArea] = useState(false);

  const open = (field: FormField) => {
    if (field === "source") onChooseSource();
    if (field === "city") setPickingArea(true);
    if (!codeTables[field]) return;
    setAsked(field);
    sheet.current?.show();
  };
  const entry = (field: FormField): SettingEntry => {
    const row = formRow(field, record);
    return {
      ...row,
      ...changes?.[field],
      onPress: () => open(field),
      onChangeText: (text) => onChange({ [field]: text }),
      onChangeDate: (date) => onChange({ [field]: new DateX(date.getTime()).format(row.dateTimeFormatter) }),
    };
  };
  const choices = Object.entries(codeTables[asked] ?? {});
  const choose = (index: number) => {
    const [code, text] = choices[index] ?? [];
    if (code) onChange({ [asked]: code, [`${asked}Str`]: text });
  };
  return (
    <>
      <Card ref={ref} type="setting" data={{ data: groups.map((fields) => fields.map(entry)) }} />
      <ActionSheet
        ref={sheet}
        title={`选择${formRow(asked, record).name}`}
        options={[...choices.map(([, text]) => text), "完成"]}
        cancelButtonIndex={choices.length}
        tintColor={theme.color.primary}
        onAction={choose}
      />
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
