import { api, enumType, screenName } from "@/common";
import type { User } from "@/common/User";
import { Button, HSpaceing, Screen, Setting } from "@/uiKit";
import { SmsCodeRow } from "./SmsCodeRow";

const type = enumType.sendCodeType.UPDATE_MOBILE_CONFIRM_OLD_PHONE;

/** Before the mobile number changes, the adviser shows that the present one is theirs. */
export class ConfirmMobile extends Screen<{ user: User }, { captcha: string }> {
  readonly #mobile = this.props.user.mobile;

  constructor(props: ConfirmMobile["props"]) {
    super(props);
    this.state = { ...this.state, captcha: "" };
  }

  readonly #sendCode = async () => (await this.askServer(api.sendCheckCode, { type, mobile: this.#mobile })).success;

  readonly #submit = this.oneAtATime(async () => {
    const { success } = await this.askServer(api.checkAuthCode, { type, mobile: this.#mobile, authCode: this.state.captcha });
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
