import type { CustomerForm } from "@/net/records/Customer";
import { Card } from "@/uiKit";

interface NoteCardProps {
  record: CustomerForm;
  onChange: (fields: CustomerForm) => void;
}

/** The field for the adviser's note on a customer. */
export function NoteCard({ record, onChange }: NoteCardProps) {
  return (
    <Card
      type="textarea"
      header={{ title: "备注" }}
      maxLength={400}
      data={{ value: record.appMemo ?? "", placeholder: "请输入备注，最多400字", height: 170 }}
      onChangeText={(appMemo) => onChange({ appMemo })}
    />
  );
}
