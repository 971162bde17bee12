import { useRef, useState, type ComponentProps } from "react";
import type { CaptchaImageHandle } from "@/components/CaptchaImage/CaptchaImage";
import { CaptchaButton, CaptchaImage, type Screen, type Setting } from "@/uiKit";
import { FormRow } from "./FormRow";
import type { FormTemplate } from "./formTemplate";
import { MobileRow } from "./MobileRow";

/** What shows that a mobile number is the adviser's own. */
export interface MobileVerification {
  mobile: string;
  /** What was typed for the picture captcha. */
  code: string;
  /** The code of the SMS. */
  msgCode: string;
}

export const emptyMobileVerification: MobileVerification = { mobile: "", code: "", msgCode: "" };

interface MobileProofRowsProps {
  screen: Pick<Screen, "showToast">;
  template: FormTemplate;
  /** What the SMS code is for. */
  type: ComponentProps<typeof CaptchaButton>["type"];
  proof: MobileVerification;
  onChange: (typed: Partial<MobileVerification>) => void;
}

const hints = {
  template1: { code: "图文验证码", msgCode: "短信验证码" },
  template2: { code: "请输入图文验证码", msgCode: "请输入短信验证码" },
};

/** Mobile number, picture captcha and SMS code. */
export function MobileVerificationRows({ screen, template, type, proof, onChange }: MobileProofRowsProps) {
  const [uuid, setUuid] = useState<string>();
  const picture = useRef<CaptchaImageHandle>(null);
  const codeRow = useRef<Setting>(null);
  const hint = hints[template];

  const resetCode = (newUuid?: string) => {
    setUuid(newUuid);
    codeRow.current?.select("");
    onChange({ code: "" });
  };
  const tellSent = (isSent: boolean) => {
    if (isSent) screen.showToast("短信验证码已发送至手机");
    // The adviser may already have typed the next captcha.
    else if (picture.current?.getUUID() === uuid) picture.current?.refresh();
  };
  return (
    <>
      <MobileRow template={template} onChange={(mobile) => onChange({ mobile })} />
      <FormRow
        ref={codeRow}
        template={template}
        icon="verification_code"
        placeholder={hint.code}
        autoComplete="off"
        onChangeText={(code) => onChange({ code })}
      >
        <CaptchaImage ref={picture} onLoadEnd={resetCode} />
      </FormRow>
      <FormRow
        template={template}
        icon="sms_verification_code"
        placeholder={hint.msgCode}
        keyboardType="number-pad"
        autoComplete="one-time-code"
        onChangeText={(msgCode) => onChange({ msgCode })}
      >
        <CaptchaButton
          type={type}
          mobile={proof.mobile}
          uuid={uuid}
          captCha={proof.code}
          hasBlock={template === "template2"}
          onLoadEnd={tellSent}
        />
      </FormRow>
    </>
  );
}
