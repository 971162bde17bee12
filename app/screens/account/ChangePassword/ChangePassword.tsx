/*
 * Collects the old password once and the new one twice, checks them on the phone and sends the old
 * and the new one with the user's mobile number. `fields` drives both the rows on the screen and
 * the check for missing input, so its order is also the order in which errors are reported. A
 * successful change dispatches a sign-out with a message.
 */
import { api, theme } from "@/common";
import type { User } from "@/common/User";
import { store } from "@/store";
import { globalActions } from "@/store/globalActions";
import { Button, Card, HSpaceing, Screen } from "@/uiKit";

/**
 * `as const` keeps each `ref` as a literal, from which `Typed` gets its keys. A new entry also
 * needs an initial value in the constructor, or the code doesn't compile.
 */
const fields = [
  { ref: "oldPassword", name: "原密码", placeholder: "请输入原密码", autoComplete: "current-password" },
  { ref: "password", name: "新密码", placeholder: "请输入新密码", autoComplete: "new-password" },
  { ref: "confirmPassword", name: "确认新密码", placeholder: "请确认新密码", autoComplete: "new-password" },
] as const;

type Typed = Record<(typeof fields)[number]["ref"], string>;

/** Changes the password. The adviser then has to sign in again. */
export class ChangePassword extends Screen<{ user: User }, { typed: Typed }> {
  constructor(props: ChangePassword["props"]) {
    super(props);
    this.state = { ...this.state, typed: { oldPassword: "", password: "", confirmPassword: "" } };
  }

  readonly #submit = this.submitOnce(async () => {
    const { typed } = this.state;
    const problem = problemWith(typed);
    if (problem) {
      this.showToast(problem);
      return false;
    }
    // The repeated password is only compared on the phone and isn't sent.
    const { password, oldPassword } = typed;
    const { success } = await this.callServer(api.changePassword, { mobile: this.props.user.mobile, password, oldPassword });
    if (success) await store.dispatch(globalActions.userActions.logoutSuccess("密码已修改，请重新登录"));
    return success;
  });

  override renderBody() {
    const { typed } = this.state;
    const mobile = {
      type: "input",
      name: "当前手机号",
      value: this.props.user.mobile,
      autoComplete: "username",
      readonly: true,
      valueStyle: { color: theme.color.title },
    } as const;
    const passwords = fields.map((field) => ({
      ...field,
      type: "input" as const,
      valid: { type: "password" as const },
      // Copies the other entries because `setState` merges only the top level of the state.
      // Setting `typed` to the changed entry alone would lose the other two.
      onChangeText: (text: string) => this.setState({ typed: { ...typed, [field.ref]: text } }),
    }));
    return (
      <>
        {HSpaceing}
        <Card type="setting" data={{ data: [mobile, ...passwords] }} />
        {HSpaceing}
        {HSpaceing}
        <Button onPress={this.#submit}>确定</Button>
      </>
    );
  }
}

/** Returns the error to show, if any. Empty fields are detected here, because the server only receives digests. */
function problemWith(typed: Typed): string | undefined {
  // The placeholder doubles as the error message, and the first empty field wins. If only the old
  // password is filled in, the result is 请输入新密码.
  const missing = fields.find(({ ref }) => !typed[ref]);
  if (missing) return missing.placeholder;
  return typed.password === typed.confirmPassword ? undefined : "两次输入密码不一致";
}
