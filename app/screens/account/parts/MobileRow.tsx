import { FormRow } from "./FormRow";
import type { FormTemplate } from "./formTemplate";

const hints = { template1: "手机号", template2: "请输入您的手机号码" };

interface MobileRowProps {
  template: FormTemplate;
  /** Use "username" if a password follows, so that the phone stores both together. */
  autoComplete?: "tel" | "username";
  onChange: (mobile: string) => void;
}

export function MobileRow({ template, autoComplete = "tel", onChange }: MobileRowProps) {
  return (
    <FormRow
      template={template}
      icon="mobilephone"
      placeholder={hints[template]}
      keyboardType="phone-pad"
      autoComplete={autoComplete}
      onChangeText={onChange}
    />
  );
}
