import { api, enumType, screenName } from "@/common";
import { Button, HSpaceing, Screen } from "@/uiKit";
import { FormHeader, whiteStatusBar } from "../parts/FormHeader";
import { FormPage } from "../parts/FormPage";
import type { FormTemplate } from "../parts/formTemplate";
import { MobileVerificationRows, emptyMobileVerification, type MobileVerification } from "../parts/MobileVerificationRows";

export interface ForgottenPasswordParams {
  /** The look of the form from which this one was opened. */
  template?: FormTemplate;
}

const type = enumType.sendCodeType.FIND_PASSWORD;

/** Verifies the mobile number before a forgotten password is replaced. */
export class ForgottenPassword extends Screen<ForgottenPasswordParams, MobileVerification> {
  static override navigatorStyle = whiteStatusBar;

  constructor(props: ForgottenPassword["props"]) {
    super(props);
    this.state = { ...this.state, ...emptyMobileVerification };
  }

  readonly #checkCode = this.oneAtATime(async () => {
    const { mobile, msgCode } = this.state;
    const { success } = await this.callServer(api.checkAuthCode, { mobile, type, authCode: msgCode });
    if (success) this.pushModal(screenName.USER_REST_PASSWORD, { mobile });
  });

  override renderHeader() {
    return <FormHeader template={this.props.template ?? "template2"} title="找回密码" onBack={() => this.back()} />;
  }

  override renderBody() {
    const { mobile, code, msgCode } = this.state;
    const change = (typed: Partial<MobileVerification>) => this.setState(typed as MobileVerification);
    return (
      <FormPage>
        <MobileVerificationRows screen={this} template="template1" type={type} proof={this.state} onChange={change} />
        {HSpaceing}
        <Button full enable={Boolean(mobile && code && msgCode)} onPress={this.#checkCode}>
          下一步
        </Button>
      </FormPage>
    );
  }
}
