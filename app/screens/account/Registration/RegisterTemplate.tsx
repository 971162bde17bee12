import { useState } from "react";
import { enumType, screenName } from "@/common";
import type { Screen } from "@/uiKit";
import { AgreementLine } from "../parts/AgreementLine";
import { FormPage } from "../parts/FormPage";
import type { FormTemplate } from "../parts/formTemplate";
import { MobileVerificationRows, emptyMobileVerification, type MobileVerification } from "../parts/MobileVerificationRows";
import { NewPasswordRows, type NewPassword } from "../parts/NewPasswordRows";
import { SubmitButton } from "../parts/SubmitButton";

export interface RegisterRequest extends MobileVerification, NewPassword {}

interface RegisterTemplateProps {
  template: FormTemplate;
  parent: Pick<Screen, "showToast" | "pushModal">;
  doRegister: (request: RegisterRequest) => void;
}

const heads: Record<FormTemplate, { title?: string; greeting?: string }> = {
  template1: {},
  template2: { title: "注册", greeting: "您好，欢迎注册账号！" },
};

/** The registration form. It keeps its input when `template` changes. */
export function RegisterTemplate({ template, parent, doRegister }: RegisterTemplateProps) {
  const [typed, setTyped] = useState<RegisterRequest>({ ...emptyMobileVerification, password: "", confirmPassword: "" });
  const [checked, setChecked] = useState(true);
  const change = (fields: Partial<RegisterRequest>) => setTyped((before) => ({ ...before, ...fields }));

  const enable = checked && Object.values(typed).every(Boolean);
  const press = () => (enable ? doRegister(typed) : parent.showToast("请填写完整信息"));
  const agreement = { text: "《咨询顾问注册服务协议》", onPress: () => parent.pushModal(screenName.USER_REGIST_PROTOCOL) };
  return (
    <FormPage
      template={template}
      {...heads[template]}
      foot={<AgreementLine checked={checked} onCheck={() => setChecked(!checked)} links={[agreement]} />}
    >
      <MobileVerificationRows screen={parent} template={template} type={enumType.sendCodeType.REGISTER} proof={typed} onChange={change} />
      <NewPasswordRows template={template} onChange={change} />
      <SubmitButton enable={enable} onPress={press}>
        注册
      </SubmitButton>
    </FormPage>
  );
}
