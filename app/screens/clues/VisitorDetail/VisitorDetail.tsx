/*
 * Shows the visitor at once from the opener's data and fills in the profile and tags as their
 * queries answer. The queries are fields of the screen, while the tabs get the customer and look
 * after their own data. Actions in the footer and the portrait go through `callServer` and then
 * open another screen. The visitor's id decides how much is possible: without it there is no query
 * for profile or tags, and the footer's actions get no handlers.
 */
import { api, global, screenName } from "@/common";
import type { User } from "@/common/User";
import type { Visitor } from "@/net/records/Visitor";
import type { VisitorTag } from "@/net/records/VisitorTag";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { ParallaxScrollTabView, Screen, TabPage } from "@/uiKit";
import { loadLatestHeadline } from "./loadLatestHeadline";
import { openChat } from "./openChat";
import { VisitorPortrait } from "./portrait/VisitorPortrait";
import { VisitorFollowUps } from "./timelines/VisitorFollowUps";
import { VisitorInteractions } from "./timelines/VisitorInteractions";
import { VisitorActions } from "./VisitorActions";
import { VisitorHead } from "./VisitorHead";

export interface VisitorDetailParams {
  /** The opener's data about the visitor. Without a `wechatId`, the page shows only this data and the visitor's interests. */
  customer: Visitor;
}

/** Shows a visitor's profile, interests and visits, and the adviser's talks with them. */
export class VisitorDetail extends Screen<VisitorDetailParams> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false, showFooter: true };

  /**
   * Must stay above the queries, because fields are initialised in order and `#profile` and
   * `#tags` test this one. It is read once, so a later change of the props wouldn't change it.
   */
  readonly #id = this.props.customer.wechatId;
  readonly #chatSwitch = this.silentQuery(() => api.getImConfig({ token: this.token }));
  readonly #profile = this.#id ? this.silentQuery(() => api.getInvestorDetail({ wechatInfoId: this.#id! })) : undefined;
  readonly #tags = this.#id ? this.silentQuery(() => api.getInvestorTagList({ wechatInfoId: this.#id! })) : undefined;

  readonly #editTags = () =>
    this.pushModal(screenName.LEADS_TRACK_TAG_ADD, {
      customer: this.props.customer,
      // Puts the editor's list in place of the loaded tags without asking the server again. For a
      // visitor without an id there is no query to update, and nothing happens.
      tagsChange: (tags: VisitorTag[]) => this.#tags?.setData(() => tags),
    });

  #addTalk(investorId: string): void {
    const { nickName: investorName } = this.props.customer;
    this.pushModal(screenName.LEADS_MARKETING_CLUE_ADD_TRACKING, { investorId, investorName });
  }

  async #chat(wechatId: string, { id: userId }: User): Promise<void> {
    const { data } = await this.callServer(openChat, { userId, wechatId });
    // `openChat` returns data only on success, so a failure opens nothing. The adviser may also
    // have gone to another screen while waiting, and the chat would then open on top of that one.
    if (data && this.isInFront) this.pushModal(screenName.IM_CONVERSATION_DETAIL, { data });
  }

  /**
   * Follows the same pattern as `#chat`: `loadLatestHeadline` reports a disabled or unpublished
   * paper as a failure without data, and a late answer is dropped once the page is no longer in
   * front.
   */
  readonly #forwardPaper = async () => {
    const { data: paper } = await this.callServer(loadLatestHeadline, this.signedIn.user.entId);
    if (paper && this.isInFront) this.pushModal(screenName.LEADS_HEADLINE, { id: paper.id });
  };

  override renderBody() {
    const { customer } = this.props;
    // The profile is spread after the customer, so its values win over the opener's. Until it has
    // loaded, or if it fails, its data is undefined, which adds nothing, and the head shows the
    // opener's data alone.
    return (
      <ParallaxScrollTabView
        renderHeaderItem={
          <VisitorHead profile={{ ...customer, ...this.#profile?.data }} tags={this.#tags?.data} onEditTags={this.#editTags} />
        }
      >
        <TabPage tabLabel="AI画像">
          <VisitorPortrait customer={customer} onForwardPaper={this.#forwardPaper} />
        </TabPage>
        <VisitorInteractions tabLabel="互动" customer={customer} />
        <VisitorFollowUps tabLabel="跟进" customer={customer} />
      </ParallaxScrollTabView>
    );
  }

  override renderModal() {
    // Uses the setting from the app's start until the current one has loaded, so that the buttons don't change places.
    const { enableIm: hasChats = global.appUserConfig.showIm } = this.#chatSwitch.data ?? {};
    // A local constant keeps its narrowed type inside the arrow functions below, where `this.#id`
    // would need a `!`.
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
