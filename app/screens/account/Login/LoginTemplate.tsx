import type { ReactNode } from "react";
import { env, image, screenName } from "@/common";
import type { EnterpriseInfo } from "@/common/EnterpriseInfo";
import { BaseTouchable } from "@/components/baseControls";
import { FormPage } from "../parts/FormPage";
import type { LoginFormProps } from "./LoginFormProps";
import { PasswordLogin } from "./PasswordLogin";
import { SmsLogin } from "./SmsLogin";
import styles from "./Login.module.css";

interface LoginLayoutParams extends LoginFormProps {
  /** The reason why the adviser was signed out. */
  notice?: string;
  /** 0 is the form with the password, 1 the one with the SMS code. */
  currentPage: number;
  toChangePage: () => void;
  /** The text of the link to the registration. Missing if the enterprise doesn't offer it. */
  registration?: string;
  toRegister: () => void;
  /** Whether the enterprise has insurance products that can be viewed without signing in. */
  insProductTab: boolean;
  enterpriseInfo: EnterpriseInfo | null;
  /** Returns to the choice of the enterprise. Only set in the Plexa edition. */
  toBack?: () => void;
  /** The checkbox and links for the terms. */
  agreement: ReactNode;
}

const texts = {
  template1: { title: undefined, greeting: undefined, toPassword: "密码登录" },
  template2: { title: "登录", greeting: `您好，欢迎您来到${env.name}！`, toPassword: "账号密码登录" },
};

/** The sign-in form in the look that the enterprise has chosen. */
export function LoginTemplate(params: LoginLayoutParams) {
  const { template, notice, parent, loginEnable, signIn, currentPage, toChangePage, toBack, agreement } = params;
  const { title, greeting, toPassword } = texts[template];
  const Form = currentPage === 0 ? PasswordLogin : SmsLogin;
  const foot = (
    <>
      <Entrances {...params} />
      {agreement}
    </>
  );
  return (
    <>
      <div className={styles.top} data-template={template}>
        {toBack && (
          <BaseTouchable className={styles.back} onPress={toBack}>
            <img src={image.login.back_blue} alt="" />
            返回
          </BaseTouchable>
        )}
      </div>
      {notice && (
        <p className={styles.notice} role="alert">
          {notice}
        </p>
      )}
      <FormPage template={template} title={title} greeting={greeting} foot={foot}>
        {template === "template1" && <Enterprise {...params} />}
        <Form template={template} parent={parent} loginEnable={loginEnable} signIn={signIn} />
        <BaseTouchable className={styles.change} onPress={toChangePage}>
          {currentPage === 0 ? "手机验证码登录" : toPassword}
        </BaseTouchable>
      </FormPage>
    </>
  );
}

function Enterprise({ enterpriseInfo }: LoginLayoutParams) {
  return (
    <div className={styles.enterprise}>
      <img src={enterpriseInfo?.logo || image.icon.logo} alt="" width={80} height={80} />
      {enterpriseInfo && <h1>{enterpriseInfo.fullName}</h1>}
    </div>
  );
}

/** Links to what can be opened without an account. */
function Entrances({ template, parent, registration, toRegister, insProductTab }: LoginLayoutParams) {
  const showsInsurance = insProductTab && template === "template1";
  return (
    <div className={styles.entrances}>
      {registration && <BaseTouchable onPress={toRegister}>{registration}</BaseTouchable>}
      {registration && showsInsurance && <span aria-hidden>|</span>}
      {showsInsurance && (
        <BaseTouchable className={styles.insurance} onPress={() => parent.pushModal(screenName.USER_INSURANCE_SERVICE)}>
          保险服务
        </BaseTouchable>
      )}
    </div>
  );
}
