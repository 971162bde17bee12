/*
 * Takes a new password twice and sends its MD5 digest with the mobile number from the screen's
 * parameters. The rows write each typed text into the state, from which the submit handler reads
 * both values. After a success the screen goes back to the root.
 */
import { api, md5Utils } from "@/common";
import { Button, HSpaceing, Screen } from "@/uiKit";
import { FormHeader, whiteStatusBar } from "../parts/FormHeader";
import { FormPage } from "../parts/FormPage";
import { NewPasswordRows, type NewPassword } from "../parts/NewPasswordRows";

export interface ResetPasswordParams {
  /** The verified mobile number. */
  mobile: string;
}

/** Sets a new password after the old one was forgotten. The adviser then signs in with it. */
export class ResetPassword extends Screen<ResetPasswordParams, NewPassword> {
  static override navigatorStyle = whiteStatusBar;

  constructor(props: ResetPassword["props"]) {
    super(props);
    this.state = { ...this.state, password: "", confirmPassword: "" };
  }

  /**
   * Returns whether the password was changed: false for two different entries, before the server
   * is asked, and otherwise the server's own answer.
   */
  readonly #resetPwd = this.submitOnce(async () => {
    const { password, confirmPassword } = this.state;
    if (password !== confirmPassword) {
      this.showAlert("两次密码输入不一致");
      return false;
    }
    const { success } = await this.callServer(api.findPassword, { mobile: this.props.mobile, password: md5Utils.hexMD5(password) });
    if (success) this.backToRoot();
    return success;
  });

  override renderHeader() {
    return <FormHeader template="template1" title="找回密码" onBack={() => this.back()} />;
  }

  override renderBody() {
    // The button needs both texts to be non-empty, but not equal: "abc" and "abd" enable it, and
    // the comparison follows on the press.
    const { password, confirmPassword } = this.state;
    return (
      <FormPage>
        <NewPasswordRows template="template1" onChange={(typed) => this.setState((before) => ({ ...before, ...typed }))} />
        {HSpaceing}
        <Button full enable={Boolean(password && confirmPassword)} onPress={this.#resetPwd}>
          完成
        </Button>
      </FormPage>
    );
  }
}
