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

/** How a screen comes and goes, what ends with it, and how it opens others. */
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

  /** A screen with a first step of its own calls this one from it. */
  override componentDidMount(): void {
    if (this.state.opensPhoneLinks) this.onUnmount(deviceEvents.on("hyperlink", (event) => this.#openHyperlink(event)));
  }

  /** May run twice: `backToRoot` calls it before the screen is gone. */
  override componentWillUnmount(): void {
    this.lifetime.end();
  }

  /** Runs the action after so many milliseconds, unless the screen is gone by then. Answers how to call it off. */
  later(milliseconds: number, action: () => void): () => void {
    return this.lifetime.later(milliseconds, action);
  }

  /** Ends a subscription with the screen: takes what stops it, and answers how to stop it earlier. */
  onUnmount(stop: () => void): () => void {
    return this.lifetime.onUnmount(stop);
  }

  /** Whether the adviser is still here. What was long in coming isn't to open over whatever she has gone on to. */
  get isInFront(): boolean {
    return this.props.navigator?.isInFront() !== false;
  }

  /** Opens a screen above this one. `back()` right after it puts the new screen in this one's place. */
  pushModal<Name extends ScreenName>(screen: OpensAlone<Name>): void;
  pushModal<Name extends ScreenName>(screen: Name, params: OpeningProps<Name>, runAfterInteractions?: boolean, sameScreen?: boolean): void;
  pushModal(screen: ScreenName, params: object = {}, runAfterInteractions = true, sameScreen = false): void {
    const { navigator } = this.props;
    const own = { showType: PUSH, screenName: screen };
    if (sameScreen) navigator?.clearScreens();
    if (runAfterInteractions) navigation.afterTransition(() => navigator?.push({ screen, props: { ...own, ...params } }));
    else navigator?.push({ screen, props: { ...params, ...own } });
  }

  /** Opens where a record leads, if it leads anywhere. */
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

  /** Closes the screen, once and only while it is in front: a second tap or a late answer finds nothing to close. */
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

  /** Also from beneath other screens. */
  protected leaveToRoot(): void {
    if (!this.showType) return;
    this.componentWillUnmount();
    if (this.showType === PUSH) this.props.navigator?.popToRoot();
    else this.props.navigator?.dismissAllModals();
  }

  /** A link that the phone hands to the app. Of all screens only the one in front opens it. */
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
