/*
 * Shows the signed-in adviser's invitation card and the list of cooperating advisers, as two tabs
 * or one at a time. The enterprise's configuration decides whether the card gets a share handler.
 * Sharing builds the link and the text anew on each press and then hands both to the share sheet.
 * Pressing a partner opens the detail screen.
 */
import { createRef } from "react";
import { CardStore } from "@/cards/cardLibrary";
import { invitationTexts } from "@/cards/sharing/invitationTexts";
import { api, enumType, screenName, userStorage } from "@/common";
import type { FlatListHandle } from "@/components/FlatList/FlatList";
import { Query } from "@/net/Query";
import type { CooperatingAdviser } from "@/net/records/CooperatingAdviser";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { HeaderTabs, Screen, TabPage, TabPages } from "@/uiKit";
import { InvitingCard } from "./InvitingCard";
import { PartnerList } from "./PartnerList";

/** Invites external advisers to cooperate, and lists those who do. `screenName` determines whether both tabs are shown or only one. */
export class Invitations extends Screen {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  /**
   * Reports only failures: `||` skips the toast when `success` is true.
   */
  readonly #cardStore = new CardStore(({ success, msg }) => success || this.showErrorToast(msg));

  readonly #partners = createRef<FlatListHandle>();

  /** Loads whether the enterprise allows invitations. */
  readonly #config = new Query(() => api.searchAdvistorAppConfig({}));

  override componentDidMount(): void {
    super.componentDidMount();
    // The list alone has no share button, so it doesn't need the configuration.
    if (this.props.screenName !== screenName.INVITATIONS_LIST) this.observe(this.#config);
  }

  readonly #share = this.oneAtATime(async () => {
    const user = userStorage.context;
    if (!user) return;
    const { name, pictureUrl, entId, outId } = user;
    const { title, text: usualText } = invitationTexts(user);
    const url = await api.getMarketingH5Url(enumType.SharePage.COOPERATE, { title, entId, faId: outId });
    const { data } = await this.withLoadingView(() => api.searchCardShareCopywritingConfig({}));
    // The name comes from a function because `replaceAll` would interpret patterns such as `$&` in
    // a plain string. With the name 张三, "##name##邀请您" becomes "张三邀请您". A failed reply, a missing
    // text and an empty one all lead to the usual text.
    const text = data?.cooperationInvitationDesc?.replaceAll("##name##", () => name) || usualText;
    this.showShareSheet({ title, text, img: pictureUrl, url });
  });

  readonly #open = ({ id, name }: CooperatingAdviser): void => this.pushModal(screenName.INVITATIONS_DETAIL, { id, name });

  override renderBody() {
    // Stays false while the configuration is loading, after a failure and if the field is missing,
    // so the button is enabled only by an explicit `true`.
    const canShare = this.#config.data?.inviteShare === true;
    const card = <InvitingCard cardStore={this.#cardStore} onShare={canShare ? () => void this.#share() : undefined} />;
    const list = <PartnerList ref={this.#partners} onPress={this.#open} onCall={(mobile) => this.call(mobile)} />;
    if (this.props.screenName === screenName.INVITATIONS_CARD) return card;
    if (this.props.screenName === screenName.INVITATIONS_LIST) return list;
    return (
      // Reloads the list, because somebody may have accepted an invitation since the screen opened.
      <TabPages renderTabBar={HeaderTabs} onChangeTab={() => this.#partners.current?.revalidate()}>
        <TabPage tabLabel="邀请咨询顾问">{card}</TabPage>
        <TabPage tabLabel="合作咨询顾问">{list}</TabPage>
      </TabPages>
    );
  }
}
