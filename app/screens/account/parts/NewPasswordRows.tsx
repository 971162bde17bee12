/*
 * Builds the two password rows from one table and reports each typed text under its field's name.
 * Whether the two texts match is left to the parent.
 */
import { FormRow } from "./FormRow";
import type { FormTemplate } from "./formTemplate";

export interface NewPassword {
  password: string;
  confirmPassword: string;
}

/**
 * The field is both the React key and the name reported to onChange, so it must be a key of
 * NewPassword.
 */
const rows = [
  { field: "password", icon: "password", hint: { template1: "设置密码", template2: "请设置密码" } },
  { field: "confirmPassword", icon: "confirm_password", hint: { template1: "确认密码", template2: "请确认密码" } },
] as const;

interface NewPasswordRowsProps {
  template: FormTemplate;
  onChange: (typed: Partial<NewPassword>) => void;
}

/** The fields for a new password and its confirmation. */
export function NewPasswordRows({ template, onChange }: NewPasswordRowsProps) {
  return rows.map(({ field, icon, hint }) => (
    <FormRow
      key={field}
      template={template}
      icon={icon}
      placeholder={hint[template]}
      autoComplete="new-password"
      isPassword
      onChangeText={(text) => onChange({ [field]: text })}
    />
  ));
}
