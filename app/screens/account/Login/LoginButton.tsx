import { SubmitButton } from "../parts/SubmitButton";
import type { RequestSignIn, LoginFormProps } from "./LoginFormProps";
import styles from "./Login.module.css";

interface LoginButtonProps extends Pick<LoginFormProps, "template" | "loginEnable" | "signIn"> {
  requestSignIn: RequestSignIn;
}

export function LoginButton({ template, loginEnable, signIn, requestSignIn }: LoginButtonProps) {
  return (
    <div className={styles.submit}>
      <SubmitButton enable={loginEnable} onPress={() => loginEnable && signIn(requestSignIn)}>
        {template === "template1" ? "登录" : "立即登录"}
      </SubmitButton>
    </div>
  );
}
