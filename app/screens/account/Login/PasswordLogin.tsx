import { useState } from "react";
import { api, global, screenName } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { Setting } from "@/uiKit";
import { FormRow } from "../parts/FormRow";
import { isSignedIn } from "../parts/isSignedIn";
import { MobileRow } from "../parts/MobileRow";
import { LoginButton } from "./LoginButton";
import { SIGN_IN_FAILED, type LoginFormProps } from "./LoginFormProps";
import { storeIntroduction } from "./storeIntroduction";
import styles from "./Login.module.css";

const hints = {
  template1: { password: "密码", captcha: "图文验证码" },
  template2: { password: "请输入您的密码", captcha: "请输入图文验证码" },
};

/** Focuses the captcha's field when it appears, so that the adviser notices it. */
const takeFocus = (row: Setting | null) => row?.focus();

/** Signs in by password. After several wrong passwords, the server also requires a captcha. */
export function PasswordLogin({ template, parent, ...button }: LoginFormProps) {
  const [{ mobile, password, captcha }, setTyped] = useState({ mobile: "", password: "", captcha: "" });
  const [picture, setPicture] = useState<string>();
  const change = (fields: { mobile?: string; password?: string; captcha?: string }) => setTyped((before) => ({ ...before, ...fields }));
  const hint = hints[template];

  /** Shows a new captcha, and clears the field, because its text belongs to the previous captcha. */
  const showPicture = (next: string) => {
    setPicture(next);
    change({ captcha: "" });
  };

  const getGraphicCode = async () => {
    const { success, data } = await parent.callServer(api.getGraphicCode, { value: mobile });
    if (data) showPicture(data);
    else if (success) parent.showToast(global.NTB_SERVER_ERROR);
  };

  const login = async () => {
    const { success, msg, data = {} } = await api.login({ mobile, password, captcha });
    if (success) {
      const adviser = await storeIntroduction(data);
      if (isSignedIn(adviser)) return adviser;
      parent.showToast(global.NTB_SERVER_ERROR);
    } else if (data.captcha) {
      showPicture(data.captcha);
    } else {
      parent.showToast(msg || SIGN_IN_FAILED);
      if (picture) await getGraphicCode();
    }
    return undefined;
  };

  const forgetPwd = () => parent.pushModal(screenName.USER_FORGOTPASSWORD, { title: "找回密码", template });
  return (
    <>
      <MobileRow template={template} autoComplete="username" onChange={(text) => change({ mobile: text })} />
      <FormRow
        template={template}
        icon="password"
        placeholder={hint.password}
        autoComplete="current-password"
        isPassword
        onChangeText={(text) => change({ password: text })}
      >
        <BaseTouchable className={styles.forgotten} onPress={forgetPwd}>
          忘记密码
        </BaseTouchable>
      </FormRow>
      {picture && (
        <FormRow
          key={picture}
          ref={takeFocus}
          template={template}
          icon="verification_code"
          placeholder={hint.captcha}
          autoComplete="off"
          onChangeText={(text) => change({ captcha: text })}
        >
          <BaseTouchable className={styles.captcha} aria-label="图文验证码，点击换一张" onPress={getGraphicCode}>
            <img src={`data:image/png;base64,${picture}`} alt="" />
          </BaseTouchable>
        </FormRow>
      )}
      <LoginButton template={template} requestSignIn={login} {...button} />
    </>
  );
}
