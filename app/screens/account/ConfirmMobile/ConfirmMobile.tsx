/*
 * Shows the adviser's mobile number, sends a code to it and checks the code that the adviser types
 * in. If the code is right, the next step is pushed. The number comes from a query, with
 * `props.user` as the fallback until there is data. `#sendCode` waits for current data, whereas
 * `#submit` uses the number that is shown.
 */
import { api, enumType, screenName } from "@/common";
import type { User } from "@/common/User";
import { Button, HSpaceing, Screen, Setting } from "@/uiKit";
import { SmsCodeRow } from "./SmsCodeRow";

const type = enumType.sendCodeType.UPDATE_MOBILE_CONFIRM_OLD_PHONE;

/** Verifies the current mobile number before the adviser can change it. */
export class ConfirmMobile extends Screen<{ user: User }, { captcha: string }> {
  /** Loads the current number. `props.user` may still have the old one if the reply to a change was lost. */
  readonly #adviser = this.silentQuery(() => api.getMyInfo());

  constructor(props: ConfirmMobile["props"]) {
    super(props);
    this.state = { ...this.state, captcha: "" };
  }

  get #mobile(): string {
    return (this.#adviser.data ?? this.props.user).mobile;
  }

  readonly #sendCode = async () => {
    // The shown number may be out of date, so the code goes to the one that this returns. Without
    // data, no code is sent and the countdown doesn't start.
    const adviser = await this.loadCurrentData(this.#adviser);
    return adviser !== undefined && (await this.callServer(api.sendCheckCode, { type, mobile: adviser.mobile })).success;
  };

  readonly #submit = this.oneAtATime(async () => {
    const { success } = await this.callServer(api.checkAuthCode, { type, mobile: this.#mobile, authCode: this.state.captcha });
    if (success) this.pushModal(screenName.USER_MOBILE_STEP_1, { user: this.props.user });
  });

  override renderBody() {
    return (
      <>
        {HSpaceing}
        <Setting type="button" item={{ name: this.#mobile }} indicator={{ visible: false }} />
        <SmsCodeRow hint="获取验证码" send={this.#sendCode} onChangeText={(captcha) => this.setState({ captcha })} />
        {HSpaceing}
        <Button onPress={this.#submit}>下一步</Button>
      </>
    );
  }
}
