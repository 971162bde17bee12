import { screenName } from "@/common";
import { detectUri } from "@/links/copiedArticle";
import type { NavigatorEvent } from "@/navigation/Navigator";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { countWrongGesture, deleteGesture, gestureType, verifyGesture } from "@/storage/gestureLock";
import { store } from "@/store";
import { globalActions } from "@/store/globalActions";
import { Screen } from "@/uiKit";
import { MIN_DOTS, PatternPad, wrong } from "../parts/PatternPad";

export interface GesturePasswordEditParams {
  type: (typeof gestureType)[keyof typeof gestureType];
  /** Called when the screen closes, whether or not the right pattern was drawn. */
  updatePageState?: () => void;
}

/** Asks for the current pattern, either to unlock the app or before the pattern is changed or turned off. */
export class GesturePasswordEdit extends Screen<GesturePasswordEditParams> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #isLock = this.props.type === gestureType.VERIFY;

  override componentDidMount(): void {
    super.componentDidMount();
    if (!this.#isLock) detectUri();
  }

  /** Ignores the back key while the app is locked. */
  override onNavigatorEvent(event: NavigatorEvent): void {
    if (!this.#isLock) super.onNavigatorEvent(event);
  }

  override back(): void {
    this.props.updatePageState?.();
    super.back();
  }

  readonly #checkPattern = async (pattern: string) => {
    if (pattern.length < MIN_DOTS) return wrong("输入长度不够，请重试");
    if (await verifyGesture(pattern)) {
      await this.redirect();
      return undefined;
    }
    const left = await countWrongGesture();
    if (left > 0) return wrong(`密码错误，还可以再输入${left}次`);
    const { id } = this.signedIn.user;
    await store.dispatch(globalActions.userActions.logoutSuccess("手势密码连续输错五次，请重新登录"));
    // The adviser may have forgotten the pattern. It is deleted after the sign-out, so that the app is never open without a lock.
    await deleteGesture(id);
    return undefined;
  };

  /** Called after the right pattern has been drawn. */
  async redirect(): Promise<void> {
    const { type } = this.props;
    if (type === gestureType.CLOSE) await deleteGesture();
    if (type === gestureType.MODIFY) this.pushModal(screenName.USER_GESTURE_PASSWORD_ADD);
    this.back();
    if (this.#isLock) detectUri();
  }

  override get header() {
    return this.headerWith({ visibleLeftItem: !this.#isLock });
  }

  override renderBody() {
    return <PatternPad question={this.#isLock ? "请输入手势密码" : "请输入原手势密码"} checkPattern={this.#checkPattern} />;
  }
}
