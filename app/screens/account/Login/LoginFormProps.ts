import type { User } from "@/common/User";
import type { Screen } from "@/uiKit";
import type { FormTemplate } from "../parts/formTemplate";

/** Asks the server to sign in. Answers nothing when it refuses, after saying why. */
export type RequestSignIn = () => Promise<User | undefined>;

/** For a refusal that gives no reason. */
export const SIGN_IN_FAILED = "登录失败，请稍后再试";

/** What both ways to sign in are drawn from. */
export interface LoginFormProps {
  template: FormTemplate;
  parent: Pick<Screen, "askServer" | "showToast" | "pushModal">;
  /** Without the consent to the terms the button does nothing. */
  loginEnable: boolean;
  signIn: (ask: RequestSignIn) => void;
}
