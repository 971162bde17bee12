import { createRef } from "react";
import { BrowseHistory } from "@/cards/cardLibrary";
import { TalkCard } from "@/cards/TalkCard/TalkCard";
import { api, image, screenName } from "@/common";
import type { ParallaxListHandle } from "@/components/ParallaxList/ParallaxList";
import type { Clue, ClueTracking } from "@/net/records/Clue";
import type { Customer } from "@/net/records/Customer";
import type { Id } from "@/net/records/Id";
import { ParallaxList, ParallaxScrollTabView, Screen } from "@/uiKit";
import { ClueActions } from "./ClueActions";
import { ClueHead } from "./ClueHead";

export interface ClueDetailParams {
  data: Clue;
}

interface State {
  /** Whom the clue has become. */
  customer?: Customer;
  isCustomerAwaited: boolean;
  latestTalk?: ClueTracking;
}

/** What a clue has looked at, the adviser's talks with them, and whom they have become. */
export class ClueDetail extends Screen<ClueDetailParams, State> {
  static override readonly frame = { scrollEnabled: false, showFooter: true };

  readonly #talks = createRef<ParallaxListHandle>();

  constructor(props: ClueDetail["props"]) {
    super(props);
    this.state = { ...this.state, isCustomerAwaited: Boolean(this.#customerId) };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.untilHad(() => this.#loadCustomer());
  }

  get #customerId(): Id | undefined {
    const { register, registerId } = this.props.data;
    return register ? registerId : undefined;
  }

  /** Comes into places that are kept for it. */
  async #loadCustomer(): Promise<boolean> {
    if (!this.#customerId) return true;
    const { success, data } = await api.getCustomerInfo({ value: this.#customerId });
    this.setState({ customer: success ? data : undefined, isCustomerAwaited: false });
    return success;
  }

  readonly #addTalk = () => {
    const { investorId } = this.props.data;
    const refreshCustomerCommunication = () => this.#talks.current?.renew();
    this.pushModal(screenName.LEADS_MARKETING_CLUE_ADD_TRACKING, { investorId, investorName: this.#name, refreshCustomerCommunication });
  };

  get #name(): string {
    const { nickName, wechat } = this.props.data;
    return nickName || wechat?.nickname || "";
  }

  override renderBody() {
    const { data: clue } = this.props;
    const { customer, latestTalk } = this.state;
    return (
      <ParallaxScrollTabView
        renderHeaderItem={<ClueHead clue={clue} name={this.#name} latestTalk={latestTalk} customerName={customer?.name} />}
      >
        <ParallaxList
          tabLabel="浏览记录"
          api={api.getMarketClueList}
          param={{ wechatInfoId: clue.wechatInfoId }}
          empty={{ source: image.blank.course, title: "暂无浏览记录" }}
          renderItem={(look) => <BrowseHistory data={look} />}
        />
        <ParallaxList
          ref={this.#talks}
          tabLabel="沟通记录"
          api={api.getTrackingList}
          param={{ investorId: clue.investorId! }}
          empty={{ source: image.blank.course, title: "暂无沟通记录" }}
          footerContainerStyle={{ paddingBottom: 12 }}
          renderItem={({ timeNotified, description }) => <TalkCard remindTime={timeNotified} content={description} />}
          onLoad={([talk]) => this.setState({ latestTalk: talk })}
        />
      </ParallaxScrollTabView>
    );
  }

  override renderModal() {
    const { customer, isCustomerAwaited } = this.state;
    return (
      <ClueActions
        customer={customer}
        isCustomerAwaited={isCustomerAwaited}
        onAddTalk={this.#addTalk}
        onCall={(mobile) => this.call(mobile)}
      />
    );
  }
}
