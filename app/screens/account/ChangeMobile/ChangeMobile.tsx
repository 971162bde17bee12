/*
 * Takes a new mobile number and the code sent to it, and changes the number on the server. The
 * code row calls `#sendCode`, and the button runs `#submit`, which passes `#changeMobile` to
 * `callServer`. After a success, the stored user is updated before the screen returns to the root.
 */
import { api, enumType } from "@/common";
import type { User } from "@/common/User";
import { updateStoredUser, reloadStoredUser } from "@/store/updateStoredUser";
import { Button, HSpaceing, Screen, Setting } from "@/uiKit";
import { SmsCodeRow } from "../ConfirmMobile/SmsCodeRow";

const type = enumType.sendCodeType.UPDATE_MOBILE_CONFIRM_NEW_PHONE;

/** Changes the mobile number, after the old one has been confirmed. */
export class ChangeMobile extends Screen<{ user: User }, { mobile: string; captcha: string }> {
  constructor(props: ChangeMobile["props"]) {
    super(props);
    this.state = { ...this.state, mobile: "", captcha: "" };
  }

  readonly #sendCode = async () => {
    const { mobile } = this.state;
    // The result tells the code row whether to start its countdown. After a missing number or a
    // failed request, the button can thus be pressed again at once.
    if (mobile) return (await this.callServer(api.sendCheckCode, { type, mobile })).success;
    this.showToast("手机号不能为空");
    return false;
  };

  /** Changes the number on the server and in the data on the phone, even if the screen closes meanwhile. */
  readonly #changeMobile = async (mobile: string, authCode: string) => {
    const reply = await api.changeMobile({ mobile, authCode });
    // If the change may or may not have been made, the typed number can't simply be stored, so the
    // user is loaded again. Nothing waits for that, so the error reaches the screen without delay.
    if (reply.success) await updateStoredUser({ id: this.props.user.id, mobile });
    else if (reply.unsaved === "maybe") void reloadStoredUser();
    return reply;
  };

  readonly #submit = this.submitOnce(async () => {
    const { mobile, captcha } = this.state;
    const { success } = await this.callServer(this.#changeMobile, mobile, captcha);
    if (success) {
      this.showToast("手机号修改成功");
      this.backToRoot();
    }
    return success;
  });

  override renderBody() {
    return (
      <>
        {HSpaceing}
        <Setting
          type="input"
          item={{ placeholder: "请输入手机号", keyboardType: "phone-pad", autoComplete: "tel" }}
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
