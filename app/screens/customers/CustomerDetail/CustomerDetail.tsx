import { BrowseHistory } from "@/cards/cardLibrary";
import { api, GlobalNotification, image, screenName } from "@/common";
import type { SignInContext } from "@/common/User";
import { deviceEvents } from "@/native/deviceEvents";
import { GrowingIO } from "@/native/GrowingIO";
import { orSay } from "@/net/orSay";
import type { CommunicationRecord } from "@/net/records/CommunicationRecord";
import type { Customer } from "@/net/records/Customer";
import type { ByValue, Id } from "@/net/records/Id";
import type { ReservationSummary } from "@/net/records/ReservationSummary";
import { telling } from "@/net/telling";
import { Card, FactList, HSpaceing, ParallaxList, ParallaxScrollTabView, Screen, TabPage } from "@/uiKit";
import { CustomerActions } from "./CustomerActions";
import { CustomerHead } from "./CustomerHead";
import { deleteCustomer } from "./deleteCustomer";
import { detailRows } from "./detailRows";
import { personalRows, relatedRows } from "./moreRows";
import { ServiceSummary } from "./ServiceSummary";
import { TalkPage } from "./TalkPage";

export interface CustomerDetailParams extends Partial<SignInContext> {
  title?: string;
  investor: { id: Id };
}

interface CustomerDetailState {
  customer?: Customer;
  summary?: ReservationSummary | "failed";
  talks?: CommunicationRecord[] | "failed";
  signUps: number;
}

const TALKS = 1;

/** All that is known of one customer, and the ways to what belongs to them. */
export class CustomerDetail extends Screen<CustomerDetailParams, CustomerDetailState> {
  static override readonly frame = { scrollEnabled: false, showFooter: true };

  readonly #asked: ByValue = { value: this.props.investor.id };

  constructor(props: CustomerDetail["props"]) {
    super(props);
    this.state = { ...this.state, signUps: 0 };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    const reload = () => void this.#reload();
    this.until(GlobalNotification.updateInvestorListener((change) => change === "edit" && reload()));
    this.until(GlobalNotification.addInvestorAttachmentListeners(reload));
    this.until(deviceEvents.on("cardNumchange", reload));
    GrowingIO.track("growing_touch", { binggo: "xxx" });
    void this.#load();
    void this.#loadSummary();
    this.untilHad(() => this.#countSignUps());
  }

  // What shows.

  async #load(): Promise<void> {
    const { data: customer } = await this.untilLoaded(api.getCustomerInfo, this.#asked);
    this.setState({ customer });
  }

  /** What is still to come for the first time is new anyway. */
  async #reload(): Promise<void> {
    if (!this.state.customer) return;
    const { data: customer } = await this.askServer(api.getCustomerInfo, this.#asked);
    if (customer) this.setState({ customer });
  }

  /** Comes into its place by itself: nobody has to wait for it. */
  async #loadSummary(): Promise<void> {
    this.setState({ summary: undefined });
    const { success, data = {}, msg } = await api.getReservationSummary({ customerId: this.#asked.value });
    if (!success) this.showToast(msg);
    this.setState({ summary: success ? data : "failed" });
  }

  async #countSignUps(): Promise<boolean> {
    const { success, data: signUps = 0, msg } = await api.signupRecordMyCount({ customerId: this.#asked.value });
    if (success) this.setState({ signUps });
    else this.showToast(msg);
    return success;
  }

  async #loadTalks(): Promise<void> {
    const { success, data = [], isLate } = await this.askServer(api.getComRecord, this.#asked);
    if (success) this.setState({ talks: data });
    else if (!isLate) this.setState(({ talks = "failed" }) => ({ talks }));
  }

  /** The customer's page also says when the last talk was. */
  #reloadTalks(): void {
    void this.#loadTalks();
    void this.#reload();
  }

  #onChangeTab(index: number): void {
    if (index === TALKS && !Array.isArray(this.state.talks)) void this.#loadTalks();
  }

  // What can be done.

  readonly #delete = this.onceConfirmed("确定要删除当前客户吗?", async () => {
    const { success } = await this.askServer(deleteCustomer, this.#asked);
    if (success) this.back();
    return success;
  });

  async #deleteTalk(id: number): Promise<void> {
    const remove = telling(orSay(api.deleteComRecord, "删除失败"), () => {
      GlobalNotification.updateInvestorTracking();
      this.#reloadTalks();
    });
    const { success } = await this.askServer(remove, { value: id });
    if (!success) return;
    this.showToast("删除成功");
    this.setState(({ talks }) => ({ talks: Array.isArray(talks) ? talks.filter((talk) => talk.id !== id) : talks }));
  }

  #waysOn(investor: Customer) {
    const { id, investorId, name } = investor;
    const { user, token } = this.props;
    return {
      investments: () => this.showModal(screenName.INVESTOR_INVEST_LIST, { investor }),
      policies: () => this.showModal(screenName.INVESTOR_INSURANCE_LIST, { adviserId: id }),
      orders: () => this.showModal(screenName.INVESTOR_BUSINESS_LIST, { customerId: id }),
      evaluation: () => investorId && this.showModal(screenName.INVESTOR_EVALUATION, { customerId: investorId }),
      bankCards: () => this.pushModal(screenName.INVESTOR_BANK_LIST, { param: { value: id, name } }),
      attachments: () => this.pushModal(screenName.INVESTOR_ATTACHMENT_CATEGORY_LIST, { id }),
      signUps: () => this.pushModal(screenName.INVESTOR_ACTIVITY_LIST, { investorId, customerId: id }),
      plans: () => this.showModal(screenName.STRATEGY_LIST, { hideMiniBar: true, api: api.getReservationAssets, value: investorId }),
      clues: () => this.pushModal(screenName.LEADS_INVESTOR_LIST, { param: { value: id }, user, token }),
      addTalk: () =>
        this.showModal(screenName.TRACKING_ADD, {
          customerId: id,
          customerName: name,
          refreshCustomerCommunication: () => this.#reloadTalks(),
        }),
    };
  }

  override renderHeader() {
    const { customer } = this.state;
    return this.headerWith({
      rightIcon: image.icon.edit,
      rightLabel: "编辑客户",
      rightState: Boolean(customer),
      onPressRight: () => customer && this.pushModal(screenName.INVESTOR_EDIT, { investor: { ...customer } }),
    });
  }

  override renderBody() {
    const { customer, summary, talks, signUps } = this.state;
    if (!customer) return null;
    const open = this.#waysOn(customer);
    return (
      <ParallaxScrollTabView
        renderHeaderItem={
          <>
            <CustomerHead customer={customer} />
            <ServiceSummary summary={summary} open={open} onRetry={() => void this.#loadSummary()} />
          </>
        }
        onChangeTab={({ i }) => this.#onChangeTab(i)}
      >
        <TabPage tabLabel="客户详情">
          <FactList facts={detailRows(customer)} />
          {HSpaceing}
          <Card type="setting" data={{ data: personalRows(customer, open) }} />
        </TabPage>
        <TalkPage
          tabLabel="沟通记录"
          talks={talks}
          onRetry={() => void this.#loadTalks()}
          onDelete={(id) => this.showAlert("确认删除该沟通记录吗?", () => void this.#deleteTalk(id), true)}
        />
        {Number(customer.clueNum) > 0 && (
          <ParallaxList
            tabLabel="浏览记录"
            api={api.getMarketClueList}
            param={{ registerId: this.#asked.value }}
            empty={{ title: "暂无浏览记录" }}
            renderItem={(visit) => <BrowseHistory data={visit} />}
          />
        )}
        <TabPage tabLabel="相关信息">
          <Card type="setting" data={{ data: relatedRows(customer, signUps, open) }} />
        </TabPage>
      </ParallaxScrollTabView>
    );
  }

  override renderModal() {
    const { customer } = this.state;
    if (!customer) return null;
    return (
      <CustomerActions
        customer={customer}
        onCall={(mobile) => this.call(mobile)}
        onAddTalk={this.#waysOn(customer).addTalk}
        onDelete={this.#delete}
      />
    );
  }
}
