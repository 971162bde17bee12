import { useState } from "react";
import { api, enumType, global } from "@/common";
import { isSignedIn } from "../parts/isSignedIn";
import { MobileVerificationRows, emptyMobileVerification, type MobileVerification } from "../parts/MobileVerificationRows";
import { LoginButton } from "./LoginButton";
import { SIGN_IN_FAILED, type LoginFormProps } from "./LoginFormProps";
import { storeIntroduction } from "./storeIntroduction";

export function SmsLogin({ template, parent, ...button }: LoginFormProps) {
  const [proof, setProof] = useState(emptyMobileVerification);
  const change = (typed: Partial<MobileVerification>) => setProof((before) => ({ ...before, ...typed }));

  const authCodeLogin = async () => {
    const { success, msg, data } = await api.authCodeLogin({ mobile: proof.mobile, authCode: proof.msgCode });
    if (success && isSignedIn(data)) return storeIntroduction(data);
    parent.showToast(success ? global.NTB_SERVER_ERROR : msg || SIGN_IN_FAILED);
    return undefined;
  };
  return (
    <>
      <MobileVerificationRows
        screen={parent}
        template={template}
        type={enumType.sendCodeType.SMSCODE_LOGIN}
        proof={proof}
        onChange={change}
      />
      <LoginButton template={template} requestSignIn={authCodeLogin} {...button} />
    </>
  );
}
