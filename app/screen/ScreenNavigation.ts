import { Component } from "react";
import { asWebAddress } from "@/common/asWebAddress";
import { enumType } from "@/common/enumType";
import { GlobalNotification } from "@/common/GlobalNotification";
import type { LeftDrawerOptions } from "@/common/notificationChannels";
import { screenName, type ScreenName } from "@/common/screenName";
import { deviceEvents } from "@/native/deviceEvents";
import { DeviceModule } from "@/native/DeviceModule";
import { linking } from "@/native/linking";
import { navigation } from "@/navigation/navigation";
import type { NavigatorEvent, NavigatorStyle, ScreenToOpen } from "@/navigation/Navigator";
import type { ScreenProps } from "@/navigation/ScreenProps";
import type { OpeningProps, OpensAlone } from "@/navigation/screenToOpen";
import { Lifetime } from "./Lifetime";
import type { ScreenState } from "./ScreenOptions";
import type { Tabbar } from "./Tabbar/Tabbar";

const { MODEL, PUSH } = enumType.showType;

/** Opens and closes screens, and ends the timers and subscriptions of a screen that closes. */
export abstract class ScreenNavigation<Params, State> extends Component<ScreenProps & Params, ScreenState & State> {
  readonly showType = this.props.showType;
  drawFirstOpen = true;
  tabBar: Tabbar | null = null;
  protected readonly lifetime = new Lifetime();
  /** True if `backToRoot` did nothing because another screen covered this one. */
  protected missedBackToRoot = false;

  constructor(props: ScreenProps & Params) {
    super(props);
    if (props.navigator) this.onUnmount(props.navigator.onEvent((event) => this.onNavigatorEvent(event)));
  }

  onNavigatorEvent({ id }: NavigatorEvent): void {
    if (id !== "backPress") return;
    if (this.state.showTab) this.exitApp();
    else this.back();
  }

  /** Subclasses that override this should call `super.componentDidMount()`. */
  override componentDidMount(): void {
    if (this.state.opensPhoneLinks) this.onUnmount(deviceEvents.on("hyperlink", (event) => this.#openHyperlink(event)));
  }

  /** May run twice, because `leaveToRoot` calls it before the screen unmounts. */
  override componentWillUnmount(): void {
    this.lifetime.end();
  }

  /** Runs the action after the delay, unless the screen has closed by then. Returns a function that cancels it. */
  later(milliseconds: number, action: () => void): () => void {
    return this.lifetime.later(milliseconds, action);
  }

  /** Calls `stop` when the screen closes. To call `stop` earlier, call the returned function. */
  onUnmount(stop: () => void): () => void {
    return this.lifetime.onUnmount(stop);
  }

  /** False once the adviser has gone on to another screen. Check it before opening something after a long wait. */
  get isInFront(): boolean {
    return this.props.navigator?.isInFront() !== false;
  }

  /** Opens a screen above this one. If `back()` follows at once, the new screen replaces this one. */
  pushModal<Name extends ScreenName>(screen: OpensAlone<Name>): void;
  pushModal<Name extends ScreenName>(screen: Name, params: OpeningProps<Name>, runAfterInteractions?: boolean, sameScreen?: boolean): void;
  pushModal(screen: ScreenName, params: object = {}, runAfterInteractions = true, sameScreen = false): void {
    const { navigator } = this.props;
    const own = { showType: PUSH, screenName: screen };
    if (sameScreen) navigator?.clearScreens();
    if (runAfterInteractions) navigation.afterTransition(() => navigator?.push({ screen, props: { ...own, ...params } }));
    else navigator?.push({ screen, props: { ...params, ...own } });
  }

  /** Opens the screen that a record leads to, if there is one. */
  openTarget(target: ScreenToOpen | undefined): void {
    if (target) this.pushModal(target.screen, { ...target.props });
  }

  showModal<Name extends ScreenName>(screen: OpensAlone<Name>): void;
  showModal<Name extends ScreenName>(screen: Name, params: OpeningProps<Name>, style?: NavigatorStyle): void;
  showModal(screen: ScreenName, params: object = {}, style?: NavigatorStyle): void {
    this.props.navigator?.showModal({ screen, props: { showType: MODEL, screenName: screen, ...params }, style });
  }

  showLightBox<Name extends ScreenName>(screen: OpensAlone<Name>): void;
  showLightBox<Name extends ScreenName>(screen: Name, props: OpeningProps<Name>): void;
  showLightBox(screen: ScreenName, props: object = {}): void {
    this.props.navigator?.showLightBox({ screen, props, blur: true, backgroundColor: "#0000004C", tapBackgroundToDismiss: true });
  }

  dismissLightBox(): void {
    this.props.navigator?.dismissLightBox();
  }

  /** Closes the screen if it is in front. Otherwise does nothing, so that a second tap or a late reply doesn't close another screen. */
  back(): void {
    const { navigator } = this.props;
    if (!navigator?.isInFront()) return;
    if (this.showType === PUSH) navigator.pop();
    if (this.showType === MODEL) navigator.dismissModal();
  }

  backToRoot(): void {
    if (this.props.navigator?.isInFront()) this.leaveToRoot();
    else this.missedBackToRoot = true;
  }

  /** Unlike `backToRoot`, works even if other screens cover this one. */
  protected leaveToRoot(): void {
    if (!this.showType) return;
    this.componentWillUnmount();
    if (this.showType === PUSH) this.props.navigator?.popToRoot();
    else this.props.navigator?.dismissAllModals();
  }

  /**
   * Opens a link that the phone passes to the app, which no browser does at present. All open screens receive it, but only the one
   * in front opens it.
   */
  #openHyperlink(event: unknown): void {
    const uri = asWebAddress((event as { url?: unknown } | undefined)?.url);
    if (uri && this.props.navigator?.isInFront()) this.pushModal(screenName.DISCOVERY_DISPLAY_LINK, { title: "", uri });
  }

  exitApp(): void {
    DeviceModule.exit(() => {});
  }

  goToTab(index: number): void {
    this.tabBar?.tabSelected(index);
  }

  /** Fills the left drawer with the screen's choices and opens it. */
  showSlidMenu(options: LeftDrawerOptions): void {
    const first = this.drawFirstOpen ? { current: { index: 0, option: options.options[0] } } : {};
    if (this.state.drawerLeft) GlobalNotification.updateLeftDrawerOptionsListeners({ ...first, ...options });
    this.drawFirstOpen = false;
    this.props.navigator?.closeDrawer({ animated: false });
    this.props.navigator?.openDrawer({ animated: true });
  }

  /** Closes the left drawer. */
  close(): void {
    this.props.navigator?.closeDrawer({ animated: true });
  }

  call(phoneNumber: string): void {
    linking.open(`tel:${phoneNumber}`);
  }

  resetStatusBarStyle(style: "light-content" | "dark-content"): void {
    this.props.navigator?.setStyle({ statusBarTextColorScheme: style === "light-content" ? "light" : "dark" });
  }
}
