import { api, enumType } from "@/common";
import type { User } from "@/common/User";
import { store } from "@/store";
import { globalActions } from "@/store/globalActions";
import { Button, HSpaceing, Screen, Setting } from "@/uiKit";
import { askServer } from "../askServer";
import { SmsCodeRow } from "../ConfirmMobile/SmsCodeRow";

const type = enumType.sendCodeType.UPDATE_MOBILE_CONFIRM_NEW_PHONE;

/** Takes the new mobile number, once the old one is confirmed. */
export class ChangeMobile extends Screen<{ user: User }, { mobile: string; captcha: string }> {
  constructor(props: ChangeMobile["props"]) {
    super(props);
    this.state = { ...this.state, mobile: "", captcha: "" };
  }

  readonly #sendCode = async () => {
    const { mobile } = this.state;
    if (mobile) return (await askServer(this, api.sendCheckCode({ type, mobile }))).success;
    this.showToast("手机号不能为空");
    return false;
  };

  readonly #submit = this.once(async () => {
    const { mobile, captcha } = this.state;
    const { success } = await askServer(this, api.changeMobile({ mobile, authCode: captcha }));
    if (!success) return false;
    await store.dispatch(globalActions.userActions.reset({ id: this.props.user.id, mobile }));
    this.backToRoot();
    return true;
  });

  override renderBody() {
    return (
      <>
        {HSpaceing}
        <Setting
          type="input"
          item={{ placeholder: "请输入手机号", keyboardType: "number-pad", maxLength: 11 }}
          valueStyle={{ textAlign: "left" }}
          onChangeText={(mobile) => this.setState({ mobile })}
        />
        <SmsCodeRow hint="发送验证码" send={this.#sendCode} onChangeText={(captcha) => this.setState({ captcha })} />
        {HSpaceing}
        <Button onPress={this.#submit}>确认修改</Button>
      </>
    );
  }
}
