import type { ReactNode, Ref } from "react";
import { image } from "@/common";
import type { KeyboardType } from "@/components/baseControls/keyboards";
import { Setting } from "@/uiKit";
import type { FormTemplate } from "./formTemplate";

interface FormRowProps {
  ref?: Ref<Setting>;
  template: FormTemplate;
  /** Only shown in `template1`. */
  icon: keyof typeof image.login;
  placeholder: string;
  keyboardType?: KeyboardType;
  /** The value of the HTML attribute `autocomplete`. */
  autoComplete: string;
  isPassword?: boolean;
  onChangeText: (text: string) => void;
  /** Shown at the end of the row. */
  children?: ReactNode;
}

const valueStyle = { textAlign: "left", color: "#333" } as const;

/** A field of the forms before the sign-in. */
export function FormRow({
  ref,
  template,
  icon,
  placeholder,
  keyboardType,
  autoComplete,
  isPassword,
  onChangeText,
  children,
}: FormRowProps) {
  return (
    <Setting
      ref={ref}
      type="input"
      full
      item={{ placeholder, icon: template === "template1" ? image.login[icon] : undefined, keyboardType, autoComplete }}
      valid={isPassword ? { type: "password" } : undefined}
      phtColor="#D1D1D1"
      valueStyle={valueStyle}
      divider={{ style: { left: 0 } }}
      onChangeText={onChangeText}
    >
      {children}
    </Setting>
  );
}
