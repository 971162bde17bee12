import { useState } from "react";
import { enumType, screenName } from "@/common";
import type { Screen } from "@/uiKit";
import { AgreementLine } from "../parts/AgreementLine";
import { FormPage } from "../parts/FormPage";
import { FormRow } from "../parts/FormRow";
import type { FormTemplate } from "../parts/formTemplate";
import { MobileProofRows, noProof, type MobileProof } from "../parts/MobileProofRows";
import { SubmitButton } from "../parts/SubmitButton";

export interface RegisterRequest extends MobileProof {
  password: string;
  confirmPassword: string;
}

interface RegisterTemplateProps {
  template: FormTemplate;
  parent: Pick<Screen, "showToast" | "pushModal">;
  doRegister: (request: RegisterRequest) => void;
}

interface Texts {
  title?: string;
  greeting?: string;
  password: string;
  confirmPassword: string;
}

const texts: Record<FormTemplate, Texts> = {
  template1: { password: "设置密码", confirmPassword: "确认密码" },
  template2: { title: "注册", greeting: "您好，欢迎注册账号！", password: "请设置密码", confirmPassword: "请确认密码" },
};

/** The registration form. What was typed stays when the enterprise's look arrives late. */
export function RegisterTemplate({ template, parent, doRegister }: RegisterTemplateProps) {
  const [typed, setTyped] = useState<RegisterRequest>({ ...noProof, password: "", confirmPassword: "" });
  const [checked, setChecked] = useState(true);
  const change = (fields: Partial<RegisterRequest>) => setTyped((before) => ({ ...before, ...fields }));

  const { title, greeting, ...hints } = texts[template];
  const enable = checked && Object.values(typed).every(Boolean);
  const press = () => (enable ? doRegister(typed) : parent.showToast("请填写完整信息"));
  const agreement = { text: "《咨询顾问注册服务协议》", onPress: () => parent.pushModal(screenName.USER_REGIST_PROTOCOL) };
  return (
    <FormPage
      template={template}
      title={title}
      greeting={greeting}
      foot={<AgreementLine checked={checked} onCheck={() => setChecked(!checked)} links={[agreement]} />}
    >
      <MobileProofRows screen={parent} template={template} type={enumType.sendCodeType.REGISTER} proof={typed} onChange={change} />
      <FormRow
        template={template}
        icon="password"
        placeholder={hints.password}
        autoComplete="new-password"
        isPassword
        onChangeText={(password) => change({ password })}
      />
      <FormRow
        template={template}
        icon="confirm_password"
        placeholder={hints.confirmPassword}
        autoComplete="new-password"
        isPassword
        onChangeText={(confirmPassword) => change({ confirmPassword })}
      />
      <SubmitButton enable={enable} onPress={press}>
        注册
      </SubmitButton>
    </FormPage>
  );
}
