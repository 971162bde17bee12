/*
 * Runs the sign-up form from the typed request to an open session. The form's request goes through
 * doRegister, which compares the two passwords and registers the number, then through doLogin,
 * which signs in with the same mobile number and password. The template in the state decides the
 * look of both header and body.
 */
import { api, global, md5Utils, screenName } from "@/common";
import { Screen } from "@/uiKit";
import { FormHeader, whiteStatusBar } from "../parts/FormHeader";
import { loadFormTemplate, type FormTemplate } from "../parts/formTemplate";
import { isSignedIn } from "../parts/isSignedIn";
import { signOutPreviousUser } from "../parts/signOutPreviousUser";
import { storeAdviser } from "../parts/storeAdviser";
import { RegisterTemplate, type RegisterRequest } from "./RegisterTemplate";

/** Registers an adviser, signs them in and opens the authentication. */
export class Registration extends Screen<{}, { _template: FormTemplate }> {
  static override navigatorStyle = whiteStatusBar;

  constructor(props: Registration["props"]) {
    super(props);
    // The form needs a template before the stored choice has loaded, so it starts as template1 and
    // may change once reset finishes.
    this.state = { ...this.state, _template: "template1" };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    void this.reset();
  }

  async reset(): Promise<void> {
    this.setState({ _template: await loadFormTemplate() });
  }

  /** The form can be sent again after a success, because the adviser may return to it. The server then reports that the number is taken. */
  readonly doRegister = this.oneAtATime(async (request: RegisterRequest) => {
    const { mobile, msgCode, password, confirmPassword } = request;
    if (password !== confirmPassword) {
      this.showToast("两次密码输入不一致");
      return;
    }
    const { success } = await this.callServer(api.register, { mobile, password: md5Utils.hexMD5(password), authCode: msgCode });
    // Awaited, so that the sign-in belongs to the same run as the registration.
    if (success) await this.doLogin(request);
  });

  async doLogin({ mobile, password }: RegisterRequest): Promise<void> {
    // Has to finish before the login call, because it signs out whatever user is still stored.
    await signOutPreviousUser();
    const { success, data } = await this.callServer(api.login, { mobile, password });
    if (!success) return;
    if (!isSignedIn(data)) return this.showToast(global.NTB_SERVER_ERROR);
    // The authentication opens after the adviser is stored; if storing fails, storeAdviser has
    // already shown the error.
    if (await storeAdviser(this, data)) this.pushModal(screenName.USER_AUTHENTICATION, { title: "实名认证" });
  }

  override renderHeader() {
    const { _template: template } = this.state;
    return <FormHeader template={template} title={template === "template1" ? "注册" : undefined} onBack={() => this.back()} />;
  }

  override renderBody() {
    return <RegisterTemplate template={this.state._template} parent={this} doRegister={this.doRegister} />;
  }
}
