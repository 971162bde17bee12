import type { User } from "@/common/User";
import type { Screen } from "@/uiKit";
import type { FormTemplate } from "../parts/formTemplate";

/** Sends the sign-in to the server. If the server refuses it, shows the reason and returns undefined. */
export type RequestSignIn = () => Promise<User | undefined>;

/** Shown if the server refuses a sign-in without a reason. */
export const SIGN_IN_FAILED = "登录失败，请稍后再试";

export interface LoginFormProps {
  template: FormTemplate;
  parent: Pick<Screen, "callServer" | "showToast" | "pushModal">;
  /** Whether the adviser has agreed to the terms. If not, the button does nothing. */
  loginEnable: boolean;
  signIn: (request: RequestSignIn) => void;
}
