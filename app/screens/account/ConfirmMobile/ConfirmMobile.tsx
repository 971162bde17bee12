import { api, enumType, screenName } from "@/common";
import type { User } from "@/common/User";
import { onCardChange } from "@/store/keepCard";
import { Button, HSpaceing, Screen, Setting } from "@/uiKit";
import { SmsCodeRow } from "./SmsCodeRow";

const type = enumType.sendCodeType.UPDATE_MOBILE_CONFIRM_OLD_PHONE;

/** Before the mobile number changes, the adviser shows that the present one is theirs. */
export class ConfirmMobile extends Screen<{ user: User }, { mobile: string; captcha: string }> {
  constructor(props: ConfirmMobile["props"]) {
    super(props);
    this.state = { ...this.state, mobile: props.user.mobile, captcha: "" };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.until(onCardChange(({ mobile }) => this.setState({ mobile })));
  }

  readonly #sendCode = async () => (await this.askServer(api.sendCheckCode, { type, mobile: this.state.mobile })).success;

  readonly #submit = this.oneAtATime(async () => {
    const { success } = await this.askServer(api.checkAuthCode, { type, mobile: this.state.mobile, authCode: this.state.captcha });
    if (success) this.pushModal(screenName.USER_MOBILE_STEP_1, { user: this.props.user });
  });

  override renderBody() {
    return (
      <>
        {HSpaceing}
        <Setting type="button" item={{ name: this.state.mobile }} indicator={{ visible: false }} />
        <SmsCodeRow hint="获取验证码" send={this.#sendCode} onChangeText={(captcha) => this.setState({ captcha })} />
        {HSpaceing}
        <Button onPress={this.#submit}>下一步</Button>
      </>
    );
  }
}
