import { api, enumType, global, image, userStorage } from "@/common";
import { BaseTouchable } from "@/components/baseControls";
import type { NavigatorEvent } from "@/navigation/Navigator";
import { store } from "@/store";
import { globalActions } from "@/store/globalActions";
import { Screen } from "@/uiKit";
import { AUTHENTICATION_BAR_HEIGHT, AuthenticationBar } from "../parts/AuthenticationBar";
import { ReviewState } from "./ReviewState";
import styles from "./AuthenticationResult.module.css";

const { APPLY, SUCCESS, FAILED } = enumType.independentAdviserStatus;

const pending = {
  title: "等待审核",
  picture: image.icon.realname_auth_success,
  message: "提交成功，请等待管理员审核！",
  detail: "审核结果会短信通知到您的注册手机上。",
};

const refused = {
  title: "审核失败",
  picture: image.icon.realname_auth_fail,
  message: "抱歉，您的咨询顾问账号未审核通过！",
  detail: "不符合本公司外部理财师的要求！",
};

/** Shows the state of a new account's review, and opens the app once the account is approved. */
export class AuthenticationResult extends Screen<{}, { submit_success: boolean }> {
  constructor(props: AuthenticationResult["props"]) {
    super(props);
    this.state = { ...this.state, submit_success: true };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    void this.getUserInfo();
  }

  readonly getUserInfo = this.oneAtATime(async () => {
    const { success, data } = await this.callServer(api.getMyInfo, { token: await userStorage.getUserToken() });
    if (success && !data) this.showToast(global.NTB_SERVER_ERROR);
    const status = Number(data?.status);
    if (status === APPLY || status === FAILED) this.setState({ submit_success: status === APPLY });
    // The sign-in screen is still open below this one. It opens the app after `loginSuccess`.
    if (data && status === SUCCESS) await store.dispatch(globalActions.userActions.loginSuccess(data));
  });

  /** The back key returns to the sign-in screen. It skips the form in between, which has already been sent. */
  override onNavigatorEvent({ id }: NavigatorEvent): void {
    if (id === "backPress") this.backToRoot();
  }

  override renderHeaderHeight() {
    return AUTHENTICATION_BAR_HEIGHT;
  }

  override renderHeader() {
    const refresh = (
      <BaseTouchable className={styles.refresh} onPress={this.getUserInfo}>
        刷新
      </BaseTouchable>
    );
    return <AuthenticationBar title={this.#review.title} onBack={() => this.backToRoot()} rightItem={refresh} />;
  }

  override renderBody() {
    const { picture, message, detail } = this.#review;
    return <ReviewState picture={picture} message={message} detail={detail} />;
  }

  get #review() {
    return this.state.submit_success ? pending : refused;
  }
}
