import { BrowseHistory } from "@/cards/cardLibrary";
import { api, image, screenName } from "@/common";
import type { MaybeSignedIn } from "@/common/User";
import { GrowingIO } from "@/native/GrowingIO";
import { Query } from "@/net/Query";
import type { CommunicationRecord } from "@/net/records/CommunicationRecord";
import type { Customer } from "@/net/records/Customer";
import type { ByValue, Id } from "@/net/records/Id";
import { withFallbackMessage, withMessage } from "@/net/withMessage";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Card, FactList, HSpaceing, ParallaxList, ParallaxScrollTabView, Screen, TabPage } from "@/uiKit";
import { CustomerActions } from "./CustomerActions";
import { CustomerHead } from "./CustomerHead";
import { detailRows } from "./detailRows";
import { personalRows, relatedRows } from "./moreRows";
import { ServiceSummary } from "./ServiceSummary";
import { TalkPage } from "./TalkPage";

export interface CustomerDetailParams extends Partial<MaybeSignedIn> {
  title?: string;
  investor: { id: Id };
}

const TALKS = 1;

export class CustomerDetail extends Screen<CustomerDetailParams> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false, showFooter: true };

  readonly #id: ByValue = { value: this.props.investor.id };
  readonly #customer = this.requiredQuery(() => api.getCustomerInfo(this.#id));
  readonly #summary = this.query(() => api.getReservationSummary({ customerId: this.#id.value }));
  readonly #signUps = this.query(() => api.signupRecordMyCount({ customerId: this.#id.value }));
  readonly #talks = new Query(() => api.getComRecord(this.#id));

  override componentDidMount(): void {
    super.componentDidMount();
    GrowingIO.track("growing_touch", { binggo: "xxx" });
  }

  #onChangeTab(index: number): void {
    if (index === TALKS) void this.withLoadingView(() => this.observe(this.#talks).loadIfNeeded());
  }

  readonly #delete = this.confirmAndSubmit("确定要删除当前客户吗?", async () => {
    const { success } = await this.callServer(withMessage(api.deleteConsumer, "删除失败"), this.#id);
    if (success) this.backWithToast("删除成功");
    return success;
  });

  readonly #deleteTalk = this.oneAtATime(async ({ id, communicationContent = "" }: CommunicationRecord) => {
    const beginning = communicationContent.slice(0, 30);
    const name = beginning === communicationContent ? beginning : `${beginning}…`;
    if (!(await this.confirm(`确认删除该沟通记录吗?\n${name}`))) return;
    const { success } = await this.callServer(withFallbackMessage(api.deleteComRecord, "删除失败"), { value: id });
    if (!success) return;
    this.showToast("删除成功");
    this.#talks.setData((talks) => talks.filter((talk) => talk.id !== id));
  });

  readonly #edit = this.oneAtATime(async () => {
    const investor = await this.loadCurrentData(this.#customer);
    if (investor) this.pushModal(screenName.INVESTOR_EDIT, { investor });
  });

  #actionsFor(investor: Customer) {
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
      addTalk: () => this.showModal(screenName.TRACKING_ADD, { customerId: id, customerName: name }),
    };
  }

  override renderHeader() {
    return this.headerWith({
      rightIcon: image.icon.edit,
      rightLabel: "编辑客户",
      rightState: this.#customer.data !== undefined,
      onPressRight: this.#edit,
    });
  }

  override renderBody() {
    const { data: customer } = this.#customer;
    if (!customer) return null;
    const open = this.#actionsFor(customer);
    return (
      <ParallaxScrollTabView
        renderHeaderItem={
          <>
            <CustomerHead customer={customer} />
            <ServiceSummary {...this.#summary.getState()} open={open} onRetry={this.#summary.loadIfNeeded} />
          </>
        }
        onChangeTab={({ i }) => this.#onChangeTab(i)}
      >
        <TabPage tabLabel="客户详情">
          <FactList facts={detailRows(customer)} />
          {HSpaceing}
          <Card type="setting" data={{ data: personalRows(customer, open) }} />
        </TabPage>
        <TalkPage tabLabel="沟通记录" {...this.#talks.getState()} onRetry={this.#talks.loadIfNeeded} onDelete={this.#deleteTalk} />
        {Number(customer.clueNum) > 0 && (
          <ParallaxList
            tabLabel="浏览记录"
            api={api.getMarketClueList}
            param={{ registerId: this.#id.value }}
            empty={{ title: "暂无浏览记录" }}
            renderItem={(visit) => <BrowseHistory data={visit} />}
          />
        )}
        <TabPage tabLabel="相关信息">
          <Card type="setting" data={{ data: relatedRows(customer, this.#signUps.data ?? 0, open) }} />
        </TabPage>
      </ParallaxScrollTabView>
    );
  }

  override renderModal() {
    const { data: customer } = this.#customer;
    if (!customer) return null;
    return (
      <CustomerActions
        customer={customer}
        onCall={(mobile) => this.call(mobile)}
        onAddTalk={this.#actionsFor(customer).addTalk}
        onDelete={this.#delete}
      />
    );
  }
}
