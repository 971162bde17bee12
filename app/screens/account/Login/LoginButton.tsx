import { SubmitButton } from "../parts/SubmitButton";
import type { AskSignIn, LoginFormProps } from "./LoginForm";
import styles from "./Login.module.css";

interface LoginButtonProps extends Pick<LoginFormProps, "template" | "loginEnable" | "signIn"> {
  ask: AskSignIn;
}

export function LoginButton({ template, loginEnable, signIn, ask }: LoginButtonProps) {
  return (
    <div className={styles.submit}>
      <SubmitButton enable={loginEnable} onPress={() => loginEnable && signIn(ask)}>
        {template === "template1" ? "登录" : "立即登录"}
      </SubmitButton>
    </div>
  );
}
