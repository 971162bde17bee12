import { useState } from "react";
import { api, enumType, global } from "@/common";
import { isSignedIn } from "../parts/isSignedIn";
import { MobileProofRows, noProof, type MobileProof } from "../parts/MobileProofRows";
import { LoginButton } from "./LoginButton";
import { SIGN_IN_FAILED, type LoginFormProps } from "./LoginForm";
import { takeIntroduction } from "./takeIntroduction";

/** Signs in by a code that an SMS brings. */
export function SmsLogin({ template, parent, ...button }: LoginFormProps) {
  const [proof, setProof] = useState(noProof);
  const change = (typed: Partial<MobileProof>) => setProof((before) => ({ ...before, ...typed }));

  const authCodeLogin = async () => {
    const { success, msg, data } = await api.authCodeLogin({ mobile: proof.mobile, authCode: proof.msgCode });
    if (success && isSignedIn(data)) return takeIntroduction(data);
    parent.showToast(success ? global.NTB_SERVER_ERROR : msg || SIGN_IN_FAILED);
    return undefined;
  };
  return (
    <>
      <MobileProofRows screen={parent} template={template} type={enumType.sendCodeType.SMSCODE_LOGIN} proof={proof} onChange={change} />
      <LoginButton template={template} ask={authCodeLogin} {...button} />
    </>
  );
}
