import type { CSSProperties, ReactNode } from "react";
import { compact } from "@/common/compact";
import { STATUS_HEIGHT } from "@/common/layout";
import { screenName } from "@/common/screenName";
import { style as common } from "@/common/style";
import type { TabProps } from "@/common/tabModel";
import { theme } from "@/common/theme";
import type { SignedIn } from "@/common/User";
import { type EmptyContent, EmptyView } from "@/components/EmptyView/EmptyView";
import { FailureView } from "@/components/EmptyView/FailureView";
import { display } from "@/native/display";
import type { NavigatorStyle } from "@/navigation/Navigator";
import type { ScreenProps } from "@/navigation/ScreenProps";
import { userStorage } from "@/storage/userStorage";
import { onEnterpriseSettingsChange } from "@/store/enterpriseSettingsChange";
import { heightAroundBody, onFrameResize } from "./bodyHeight";
import { Header, type HeaderProps } from "./Header/Header";
import { Navigator } from "./Navigator/Navigator";
import { NoNetworkConnectTip } from "./NoNetworkConnectTip/NoNetworkConnectTip";
import { ScreenBody } from "./ScreenBody/ScreenBody";
import { initialScreenState, type ScreenOptions, type ScreenState } from "./ScreenOptions";
import { ScreenServices } from "./ScreenServices";
import { Tabbar } from "./Tabbar/Tabbar";
import { WaterMark } from "./WaterMark/WaterMark";
import styles from "./Screen.module.css";

/**
 * The base of every screen. `Params` are the parameters that it is opened with, `State` the fields that it adds to the
 * base's state. This class draws the header, the body and the tab bar. Its own base classes are `ScreenNavigation`, which opens
 * and closes screens, `ScreenMessages` with toasts and alerts, `ScreenData`, which loads and saves data, and `ScreenServices`
 * with sharing and pictures.
 */
export class Screen<Params = {}, State = {}> extends ScreenServices<Params, State> {
  static navigatorStyle: NavigatorStyle = { statusBarColor: theme.color.primary, statusBarTextColorScheme: "light" };
  /** The options of a subclass replace those of its base class. To extend those, copy them first: `{ ...SitePage.screenOptions, … }`. */
  static readonly screenOptions: ScreenOptions = {};

  constructor(props: ScreenProps & Params) {
    super(props);
    this.state = { user: userStorage.context ?? undefined } as ScreenState & State;
    this.inital();
    this.renderHeader = this.renderHeader?.bind(this);
    this.renderBody = this.renderBody?.bind(this);
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.onUnmount(onFrameResize(() => this.forceUpdate()));
    // The enterprise's settings may arrive after the first render.
    this.onUnmount(onEnterpriseSettingsChange(() => this.forceUpdate()));
    void this.getUser();
  }

  /** Sets further options, which depend on the parameters. Call it once, in the constructor. */
  inital(options?: ScreenOptions): void {
    const { screenOptions } = this.constructor as typeof Screen;
    const state = this.#initialState({ ...screenOptions, ...options });
    Object.assign(this.state, state);
    this.props.navigator?.setDrawerEnabled(state.drawerLeft);
    if (state.showTab) Navigator.set(this.props.navigator);
  }

  /**
   * The enterprise can make a tab of any screen. A screen that was opened as a tab always has the tab bar, because there is
   * no other way to leave it. A screen that was opened above another one never has it, even if it is a tab elsewhere.
   */
  #initialState(options: ScreenOptions): ScreenState {
    const { tabs, index } = this.props as Partial<TabProps>;
    const showTab = this.showType === undefined && (options.showTab || tabs !== undefined);
    const state = initialScreenState({ ...options, showTab }, STATUS_HEIGHT);
    // The first tab looks for new builds of the app.
    if (state.showTab && index === 0) state.codePushEnabled = true;
    return state;
  }

  // Optional methods of a screen.

  /** Replaces the default header. */
  renderHeader?(): ReactNode;
  renderBody?(): ReactNode;
  /** Draws content around the body. If the body's data can't be loaded, an error replaces the body, but not this content. */
  renderAround?(body: ReactNode): ReactNode;
  /** The height of everything above the body. Only needed if the screen doesn't have the default header. */
  renderHeaderHeight?(): number;
  /** Drawn over the body and the tab bar. */
  renderModal?(): ReactNode;
  /** Loads the screen's data again. */
  refreshContent?(): void;

  /** Updates `state.user` from the storage. After a sign-out the screen keeps the old value until it closes. */
  async getUser(): Promise<void> {
    const user = await userStorage.getUser();
    if (user && user !== this.state.user) this.setBaseState({ user });
  }

  /** The signed-in adviser. Only for screens that need a sign-in: on others `state.user` may be missing. */
  get signedIn(): SignedIn {
    return { user: this.state.user!, token: this.token! };
  }

  get token(): string | null {
    return this.state.user?.token ?? null;
  }

  getTitle(): string | undefined {
    const { title, screenName: name } = this.props;
    return title ?? (name && screenName.SCREEN_TITLE[name]);
  }

  get header(): ReactNode {
    return this.headerWith();
  }

  /** Returns the default header with changes, for example with a text or an icon on the right. */
  headerWith(changes: HeaderProps = {}): ReactNode {
    return (
      <Header
        navigator={this.props.navigator}
        title={this.state.title ?? this.getTitle()}
        titleStyle={{ color: theme.color.sub }}
        style={common.headGround}
        visibleLeftItem={!this.state.showTab}
        leftItemStyle={changes.leftTitle ? undefined : { paddingLeft: compact.screen.margin.left }}
        onPressLeft={() => this.back()}
        rightState
        {...changes}
      />
    );
  }

  /** Returns the height that the body has below a header, even if the header is hidden. */
  bodyHeight(): number {
    return display.height - this.#heightAround(true);
  }

  #heightAround(showHeader: boolean): number {
    return heightAroundBody({ ...this.state, showHeader, above: this.renderHeaderHeight?.() });
  }

  getLoginBtnStyle(): CSSProperties {
    const centred = { display: "flex", alignItems: "center", justifyContent: "center" };
    return { ...centred, width: display.width - 36, height: 50, marginTop: 40, backgroundColor: "#4365eb" };
  }

  /** Shows no picture by default, unlike `EmptyView`. */
  renderEmpty({ source = false, title, onPress }: EmptyContent & { onPress?: () => void } = {}): ReactNode {
    return <EmptyView source={source} title={title} style={{ flex: "none", height: this.bodyHeight() }} onPress={onPress} />;
  }

  readonly #setTabBar = (bar: Tabbar | null): void => void (this.tabBar = bar);

  renderTabbar(): ReactNode {
    const { navigator, index, tabs, visibleLength } = this.props as ScreenProps & Partial<TabProps>;
    return <Tabbar ref={this.#setTabBar} navigator={navigator} index={index ?? 0} tabs={tabs ?? []} visibleLength={visibleLength} />;
  }

  clickRefreshButton(): void {
    this.refreshContent?.();
  }

  #body(): ReactNode {
    const failure = this.queries.failure ?? this.state.failure;
    const body = failure ? this.#renderFailure(failure) : this.renderBody?.();
    return this.renderAround ? this.renderAround(body) : body;
  }

  #renderFailure({ msg, retry }: NonNullable<ScreenState["failure"]>): ReactNode {
    const tryAgain = () => {
      this.setBaseState({ failure: undefined });
      return retry?.();
    };
    return <FailureView msg={msg} onRetry={retry && tryAgain} />;
  }

  override render(): ReactNode {
    const { showNoNetworkTip, scrollEnabled, showWatermark, showTab, showHeader, safeAreaStyle, isSaving } = this.state;
    return (
      <div className={styles.screen} style={safeAreaStyle}>
        <div className={styles.container} style={{ bottom: compact.FOOTER_BAR }}>
          {this.renderHeader ? this.renderHeader() : this.header}
          <ScreenBody
            heightAround={this.#heightAround(showHeader)}
            isLocked={isSaving}
            scrolls={scrollEnabled && !showNoNetworkTip}
            cover={showWatermark && !showNoNetworkTip && <WaterMark />}
          >
            {showNoNetworkTip ? <NoNetworkConnectTip height="100%" onRefresh={() => this.clickRefreshButton()} /> : this.#body()}
          </ScreenBody>
          {showTab && this.renderTabbar()}
          {this.renderModal?.()}
          {this.renderOverlays()}
        </div>
      </div>
    );
  }
}
