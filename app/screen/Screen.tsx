import type { CSSProperties, ReactNode } from "react";
import { compact } from "@/common/compact";
import { STATUS_HEIGHT } from "@/common/layout";
import { screenName } from "@/common/screenName";
import type { TabProps } from "@/common/tabModel";
import { theme } from "@/common/theme";
import { display } from "@/native/display";
import type { NavigatorStyle } from "@/navigation/Navigator";
import type { ScreenProps } from "@/navigation/ScreenProps";
import { userStorage } from "@/storage/userStorage";
import { heightAroundBody, onFrameHeight } from "./bodyHeight";
import { EmptyHint } from "./EmptyHint/EmptyHint";
import { Header } from "./Header/Header";
import { NoNetworkConnectTip } from "./NoNetworkConnectTip/NoNetworkConnectTip";
import { ScreenBody } from "./ScreenBody/ScreenBody";
import { stateOf, type ScreenOptions, type ScreenState } from "./ScreenOptions";
import { ScreenServices } from "./ScreenServices";
import { Tabbar } from "./Tabbar/Tabbar";
import { WaterMark } from "./WaterMark/WaterMark";
import styles from "./Screen.module.css";

/**
 * The base of every screen. `Params` is what it is opened with, `State` what it keeps beside the base's own
 * fields. Here is its frame; how it opens and closes screens is in `ScreenNavigation`, its toasts, alerts,
 * sharing and the like in `ScreenServices`.
 */
export class Screen<Params = {}, State = {}> extends ScreenServices<Params, State> {
  static navigatorStyle: NavigatorStyle = { statusBarColor: theme.color.primary, statusBarTextColorScheme: "light" };

  #mounted = () => {};
  /** What is set before React has mounted the screen gets lost. */
  readonly #isMounted = new Promise<void>((resolve) => {
    this.#mounted = resolve;
  });

  constructor(props: ScreenProps & Params) {
    super(props);
    this.state = stateOf({}, STATUS_HEIGHT) as ScreenState & State;
    this.renderHeader = this.renderHeader?.bind(this);
    this.renderBody = this.renderBody?.bind(this);
    // A screen may leave out the base's `componentDidMount`, but not this.
    const { componentDidMount } = this;
    this.componentDidMount = () => {
      this.#mounted();
      this.until(onFrameHeight(() => this.forceUpdate()));
      componentDidMount.call(this);
    };
    void this.getUser();
  }

  /** Says how the screen wants to be framed. To be called once, in the constructor. */
  inital(options?: ScreenOptions): void {
    if (!options) return;
    const state = stateOf(options, STATUS_HEIGHT);
    Object.assign(this.state, state);
    this.props.navigator?.setDrawerEnabled(state.drawerLeft);
  }

  // What a screen supplies, as far as it needs it.

  /** In place of the default header. */
  renderHeader?(): ReactNode;
  renderBody?(): ReactNode;
  /** The height of all that stands above the body, where it isn't the usual header. */
  renderHeaderHeight?(): number;
  /** Lies over the body and the tab bar. */
  renderModal?(): ReactNode;
  /** Loads the screen's data again. */
  refreshContent?(): void;

  async getUser(): Promise<void> {
    const user = await userStorage.getUser();
    await this.#isMounted;
    this.setBaseState({ user: user ?? undefined });
  }

  getTitle(): string | undefined {
    const { title, screenName: name } = this.props;
    return title ?? (name && screenName.SCREEN_TITLE[name]);
  }

  get header(): ReactNode {
    return (
      <Header
        navigator={this.props.navigator}
        title={this.state.title ?? this.getTitle()}
        titleStyle={{ color: theme.color.sub }}
        style={{ backgroundColor: theme.color.primary }}
        visibleLeftItem={!this.state.showTab}
        leftItemStyle={{ paddingLeft: compact.screen.margin.left }}
        onPressLeft={() => this.back()}
      />
    );
  }

  /** For the screen's own layout. The header counts, whether it is shown or not. */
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

  renderEmpty({ source, title, onPress }: { source?: string; title?: string; onPress?: () => void } = {}): ReactNode {
    return <EmptyHint height={this.bodyHeight()} source={source} title={title} onPress={onPress} />;
  }

  readonly #takeTabBar = (bar: Tabbar | null): void => void (this.tabBar = bar);

  renderTabbar(): ReactNode {
    const { navigator, index, tabs, visibleLength } = this.props as ScreenProps & Partial<TabProps>;
    return <Tabbar ref={this.#takeTabBar} navigator={navigator} index={index ?? 0} tabs={tabs ?? []} visibleLength={visibleLength} />;
  }

  clickRefreshButton(): void {
    this.refreshContent?.();
  }

  override render(): ReactNode {
    const { showNoNetworkTip, scrollEnabled, showWatermark, showTab, showHeader, safeAreaStyle } = this.state;
    return (
      <div className={styles.screen} style={safeAreaStyle}>
        <div className={styles.container} style={{ bottom: compact.FOOTER_BAR }}>
          {this.renderHeader ? this.renderHeader() : this.header}
          <ScreenBody
            heightAround={this.#heightAround(showHeader)}
            scrolls={scrollEnabled && !showNoNetworkTip}
            cover={showWatermark && !showNoNetworkTip && <WaterMark />}
          >
            {showNoNetworkTip ? <NoNetworkConnectTip height="100%" onRefresh={() => this.clickRefreshButton()} /> : this.renderBody?.()}
          </ScreenBody>
          {showTab && this.renderTabbar()}
          {this.renderModal?.()}
          {this.renderOverlays()}
        </div>
      </div>
    );
  }
}
