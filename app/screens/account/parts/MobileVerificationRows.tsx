/*
 * Collects a mobile number, a picture captcha and an SMS code, and reports each typed text to the
 * parent, which owns the values. The id of the loaded picture stays here and goes to the sending
 * button together with the number and the captcha text. A newly loaded picture clears the captcha
 * text, and a refused SMS code asks for a new picture.
 */
import { useRef, useState, type ComponentProps } from "react";
import type { CaptchaImageHandle } from "@/components/CaptchaImage/CaptchaImage";
import { CaptchaButton, CaptchaImage, type Screen, type Setting } from "@/uiKit";
import { FormRow } from "./FormRow";
import type { FormTemplate } from "./formTemplate";
import { MobileRow } from "./MobileRow";

/** The input that verifies a mobile number. */
export interface MobileVerification {
  mobile: string;
  /** The text typed for the picture captcha. */
  code: string;
  /** The code from the SMS. */
  msgCode: string;
}

export const emptyMobileVerification: MobileVerification = { mobile: "", code: "", msgCode: "" };

interface MobileVerificationRowsProps {
  screen: Pick<Screen, "showToast">;
  template: FormTemplate;
  /** The purpose of the SMS code. */
  type: ComponentProps<typeof CaptchaButton>["type"];
  proof: MobileVerification;
  /**
   * Receives just the changed fields, so the parent must merge them into its proof and not replace
   * it.
   */
  onChange: (typed: Partial<MobileVerification>) => void;
}

const hints = {
  template1: { code: "图文验证码", msgCode: "短信验证码" },
  template2: { code: "请输入图文验证码", msgCode: "请输入短信验证码" },
};

/** The fields for the mobile number, the picture captcha and the SMS code. */
export function MobileVerificationRows({ screen, template, type, proof, onChange }: MobileVerificationRowsProps) {
  const [uuid, setUuid] = useState<string>();
  const picture = useRef<CaptchaImageHandle>(null);
  const codeRow = useRef<Setting>(null);
  const hint = hints[template];

  // Runs when a picture has finished loading. The text is cleared in two places, because the row
  // isn't given the proof's value: select empties the visible field, and onChange empties the
  // parent's copy.
  const resetCode = (newUuid?: string) => {
    setUuid(newUuid);
    codeRow.current?.select("");
    onChange({ code: "" });
  };
  // The uuid is the one from the render that created this callback. If c1 was sent and c2 has
  // loaded since, the ids differ and a late refusal leaves c2 alone. If they are equal, the
  // refresh loads a picture and so leads to resetCode.
  const onCodeSent = (isSent: boolean) => {
    if (isSent) screen.showToast("短信验证码已发送至手机");
    // Keeps a newer captcha, which the adviser may already have typed.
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
          onLoadEnd={onCodeSent}
        />
      </FormRow>
    </>
  );
}
