import { createRef } from "react";
import { api, global, listOf, screenName } from "@/common";
import type { User } from "@/common/User";
import type { ParallaxListHandle } from "@/components/ParallaxList/ParallaxList";
import { answerOf } from "@/net/answerOf";
import type { Visitor, VisitorProfile } from "@/net/records/Visitor";
import type { VisitorTag } from "@/net/records/VisitorTag";
import { ParallaxScrollTabView, Screen, TabPage } from "@/uiKit";
import { onceStored } from "../parts/tagChanges";
import { latestPaper } from "./latestPaper";
import { openChat } from "./openChat";
import { VisitorPortrait } from "./portrait/VisitorPortrait";
import { VisitorFollowUps } from "./timelines/VisitorFollowUps";
import { VisitorInteractions } from "./timelines/VisitorInteractions";
import { VisitorActions } from "./VisitorActions";
import { VisitorHead } from "./VisitorHead";

export interface VisitorDetailParams {
  /** What the opener knows; `wechatId` is what all calls go by. */
  customer: Visitor;
}

interface State {
  profile?: VisitorProfile;
  tags?: VisitorTag[];
  hasChats?: boolean;
}

/** Who a visitor is, what interests them, what they have looked at, and the adviser's talks with them. */
export class VisitorDetail extends Screen<VisitorDetailParams, State> {
  static override readonly frame = { scrollEnabled: false, showFooter: true };

  readonly #id = this.props.customer.wechatId;
  readonly #followUps = createRef<ParallaxListHandle>();

  override componentDidMount(): void {
    super.componentDidMount();
    this.untilHad(() => this.#loadChatSwitch());
    const id = this.#id;
    if (!id) return;
    this.untilHad(() => this.#loadProfile(id));
    this.untilHad(() => this.#loadTags(id));
  }

  // Each comes into a place that is kept for it; what can't be had leaves that as it was.

  async #loadProfile(wechatInfoId: string): Promise<boolean> {
    const { success, data: profile } = answerOf(await api.getInvestorDetail({ wechatInfoId }));
    if (success) this.setState({ profile });
    return success;
  }

  async #loadTags(wechatInfoId: string): Promise<boolean> {
    const { success, data } = answerOf(await onceStored(() => api.getInvestorTagList({ wechatInfoId })));
    // The editor may have told newer ones meanwhile.
    if (success) this.setState(({ tags = listOf(data) }) => ({ tags }));
    return success;
  }

  async #loadChatSwitch(): Promise<boolean> {
    const { success, data } = await api.getImConfig({ token: this.token });
    if (success) this.setState({ hasChats: data?.enableIm === true });
    return success;
  }

  readonly #editTags = () =>
    this.pushModal(screenName.LEADS_TRACK_TAG_ADD, {
      customer: this.props.customer,
      tagsChange: (tags: VisitorTag[]) => this.setState({ tags }),
    });

  #addTalk(investorId: string): void {
    const refreshCustomerCommunication = () => this.#followUps.current?.renew();
    const { nickName: investorName } = this.props.customer;
    this.pushModal(screenName.LEADS_MARKETING_CLUE_ADD_TRACKING, { investorId, investorName, refreshCustomerCommunication });
  }

  async #chat(wechatId: string, { id: userId }: User): Promise<void> {
    const { data } = await this.askServer(openChat, { userId, wechatId });
    if (data && this.isInFront) this.pushModal(screenName.IM_CONVERSATION_DETAIL, { data });
  }

  readonly #forwardPaper = async () => {
    const { data: paper } = await this.askServer(latestPaper, this.signedIn.user.entId);
    if (paper && this.isInFront) this.pushModal(screenName.LEADS_HEADLINE, { id: paper.id });
  };

  override renderBody() {
    const { customer } = this.props;
    const { profile, tags } = this.state;
    return (
      <ParallaxScrollTabView
        renderHeaderItem={<VisitorHead profile={{ ...customer, ...profile }} tags={tags} onEditTags={this.#editTags} />}
      >
        <TabPage tabLabel="AI画像">
          <VisitorPortrait customer={customer} onForwardPaper={this.#forwardPaper} />
        </TabPage>
        <VisitorInteractions tabLabel="互动" customer={customer} />
        <VisitorFollowUps ref={this.#followUps} tabLabel="跟进" customer={customer} />
      </ParallaxScrollTabView>
    );
  }

  override renderModal() {
    // The enterprise's switch is known since the start: the buttons needn't change places when it is read again.
    const { hasChats = global.appUserConfig.showIm } = this.state;
    const id = this.#id;
    return (
      <VisitorActions
        hasChats={hasChats === true}
        onAddTalk={id ? () => this.#addTalk(id) : undefined}
        onChat={id ? () => void this.#chat(id, this.signedIn.user) : undefined}
      />
    );
  }
}
