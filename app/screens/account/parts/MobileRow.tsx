import { FormRow } from "./FormRow";
import type { FormTemplate } from "./formTemplate";

const hints = { template1: "手机号", template2: "请输入您的手机号码" };

export function MobileRow({ template, onChange }: { template: FormTemplate; onChange: (mobile: string) => void }) {
  return (
    <FormRow
      template={template}
      icon="mobilephone"
      placeholder={hints[template]}
      keyboardType="number-pad"
      maxLength={11}
      onChangeText={onChange}
    />
  );
}
