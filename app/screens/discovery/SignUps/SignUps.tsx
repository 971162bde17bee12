/*
 * Shows who has signed customers up for an activity: the adviser's own customers and, if there are
 * any, external advisers on a second tab. A check at the start decides whether that tab exists,
 * and the body stays hidden until it has replied. The drawer changes `filter` in the state, which
 * selects the API call of the customer list and the mark on the header's button. Both lists report
 * presses to this class, which opens the next screen.
 */
import { api, image, screenName } from "@/common";
import type { LeftDrawerOptions } from "@/common/notificationChannels";
import { customerTarget } from "@/links/customerTarget";
import type { NavigatorEvent } from "@/navigation/Navigator";
import type { ApiResult } from "@/net/call";
import type { OutsideAdvisor, SignupRecord } from "@/net/records/SignupRecord";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { DrawerMenu } from "@/screen/services/DrawerMenu";
import { HeaderTabs, Screen, TabPage, TabPages } from "@/uiKit";
import { CustomerSignUps } from "./CustomerSignUps";
import { Partners } from "./Partners";
import { type SignUpFilter, signUpFilters } from "./signUpFilters";

export interface SignUpsParams {
  /** The activity's `no`. */
  activityId: string;
}

interface SignUpsState {
  filter: SignUpFilter;
  /**
   * 0 is the adviser's own customers, 1 the external advisers.
   */
  tab: number;
}

/** The customers whom the adviser and external advisers have signed up for an activity. */
export class SignUps extends Screen<SignUpsParams, SignUpsState> {
  static override readonly screenOptions: ScreenOptions = { title: "报名记录", scrollEnabled: false, drawerLeft: true };

  /** Loads whether external advisers have signed customers up. */
  readonly #hasPartners = this.requiredQuery(() => this.#loadHasPartners());
  /**
   * An index without a filter, such as 3, selects the first one, which lists all customers.
   */
  readonly #drawer = new DrawerMenu(
    this,
    () => this.#filterMenu(),
    ({ index }) => this.setState({ filter: signUpFilters[index] ?? signUpFilters[0] }),
  );

  constructor(props: SignUps["props"]) {
    super(props);
    // Spreads the state that the base class has set up, which would otherwise be lost.
    this.state = { ...this.state, filter: signUpFilters[0], tab: 0 };
  }

  /** The server may leave out `data` instead of returning false. */
  async #loadHasPartners(): Promise<ApiResult<boolean>> {
    // `data` is split off so that a success without it becomes false. Left undefined, it would
    // look like a check that is still running, and `renderBody` would keep the body hidden.
    const { data, ...reply } = await api.outsideadvisorIsExist({ acNo: this.props.activityId, innerAdvisorId: this.signedIn.user.id });
    return reply.success ? { ...reply, data: Boolean(data) } : reply;
  }

  override onNavigatorEvent(event: NavigatorEvent): void {
    super.onNavigatorEvent(event);
    this.#drawer.onNavigatorEvent(event);
  }

  #filterMenu(): LeftDrawerOptions {
    // `indexOf` compares by identity. It finds the filter because the state holds an element of
    // `signUpFilters` itself, never a copy.
    return { title: "客户分类", options: [...signUpFilters], current: { index: signUpFilters.indexOf(this.state.filter) } };
  }

  /** Opens the customer's page. Former customers have none, so the list of them opens instead. */
  readonly #openCustomer = this.oneAtATime(async ({ customerId }: SignupRecord) => {
    const { success, data: isFormer } = await this.callServer(api.checkOnceCustomer, { value: customerId });
    // The reply can arrive after the user has moved on to another screen. Nothing may open on top
    // of that one.
    if (!success || !this.isInFront) return;
    if (isFormer) this.pushModal(screenName.DISCOVERY_ACTIVITY_APPLY_INVESTOR_INVALID);
    else this.openTarget(customerTarget({ id: customerId }, this.signedIn));
  });

  /**
   * A sign-up without an id has no information to load, so a message takes the place of the
   * screen.
   */
  readonly #openEnrollment = ({ id }: SignupRecord): void => {
    if (id) this.pushModal(screenName.DISCOVERY_ACTIVITY_ENROLLMENT_INFO, { id });
    else this.showToast("报名信息id为空");
  };

  readonly #openPartner = (item: OutsideAdvisor): void =>
    this.pushModal(screenName.DISCOVERY_ACTIVITY_APPLY_EXTERNAL, { activityId: this.props.activityId, item });

  override renderHeader() {
    const { tab, filter } = this.state;
    // The filter applies only to the adviser's own customers, so the other tab gets the plain
    // header without the button.
    if (tab !== 0) return this.header;
    return this.headerWith({
      rightIcon: image.investor.switchingClient,
      rightLabel: "客户分类",
      rightMark: filter !== signUpFilters[0],
      onPressRight: () => this.#drawer.open(),
    });
  }

  override renderBody() {
    const { filter } = this.state;
    // Undefined while unknown, false for a single list without a tab bar, true for two tabs. It
    // can change while the screen is open, and the second tab then comes or goes.
    const { data: hasPartners } = this.#hasPartners;
    const { user } = this.signedIn;
    const { activityId: acNo } = this.props;
    // The customers load at once, but stay hidden until it is known whether there are tabs above them.
    const isKnown = hasPartners !== undefined;
    return (
      <TabPages
        renderTabBar={(bar) => hasPartners && <HeaderTabs {...bar} />}
        onChangeTab={({ i }) => this.setState({ tab: i })}
        style={{ visibility: isKnown ? undefined : "hidden" }}
      >
        <TabPage key="own" tabLabel="我的客户">
          <CustomerSignUps
            // Without the key, the rows of the previous filter would stay after a failure.
            key={filter.call}
            acNo={acNo}
            adviser={user}
            filter={filter}
            onPress={(signUp) => void this.#openCustomer(signUp)}
            onPressInfo={this.#openEnrollment}
          />
        </TabPage>
        {hasPartners && (
          <TabPage key="partners" tabLabel="外部顾问客户">
            <Partners acNo={acNo} adviser={user} onPress={this.#openPartner} />
          </TabPage>
        )}
      </TabPages>
    );
  }
}
