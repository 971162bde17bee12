import { createRef } from "react";
import { PageServices } from "@/cards/SharePageModules/Product/PageServices";
import { api, screenName } from "@/common";
import { isSameId } from "@/common/isSameId";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import { clipboard } from "@/native/clipboard";
import type { Headline, HeadlineItem } from "@/net/records/Headline";
import type { Id } from "@/net/records/Id";
import { Footer, Screen } from "@/uiKit";
import { onPaperChange } from "../paperChanges";
import { SharedCalendar } from "../SharedCalendar/SharedCalendar";
import { bannerTarget } from "./bannerTarget";
import { type HideableBlock, hideRequest, withHidden } from "./hiding";
import { linkCard } from "./linkCard";
import { loadNews } from "./loadNews";
import { loadPaper, loadQuotes, loadPermission, servicesBelow } from "./loadPaper";
import { overviewText } from "./overviewText";
import { paperBlocks, type PaperParts } from "./paperBlocks";
import { type PaperActions, PaperModule } from "./PaperModule";
import styles from "./MorningPaper.module.css";

export interface MorningPaperParams {
  /** Without one it shows the latest paper. */
  id?: Id;
  /** Told when the adviser leaves the paper: by then it may have been forwarded. */
  onLeave?: () => void;
}

interface State {
  /** Missing until the paper stands. */
  parts?: PaperParts;
}

/** The day's financial news, as the adviser shapes and forwards them. */
export class MorningPaper extends Screen<MorningPaperParams, State> {
  static override readonly frame = { showFooter: true };

  /** Missing until the paper stands. */
  #services?: PageServices;
  readonly #calendar = createRef<SharedCalendar>();

  override componentDidMount(): void {
    super.componentDidMount();
    const stop = onPaperChange({
      REPLACE: (item, blockId) => this.#has(blockId) && this.#replaceHeadline(item),
      COMMENT: (comment, blockId) => this.#has(blockId) && this.#changeHeadline({ userComment: [comment] }),
      LOST: (_change, blockId) => this.#has(blockId) && void this.#readHeadline(this.state.parts!.headline),
    });
    this.until(stop);
    this.until(() => this.props.onLeave?.());
    void this.#load();
  }

  async #load(): Promise<void> {
    const { data: headline } = await this.untilLoaded(loadPaper, this.props.id, this.token);
    if (headline?.status !== "PUBLISHED") return this.showToast("内容已失效！", () => this.back());
    this.setState({ parts: { headline } });
    const add = (part: Partial<PaperParts>) => this.#change((parts) => ({ ...parts, ...part }));
    void this.untilLoaded(loadNews, headline).then(({ data: news }) => add({ news }));
    void loadQuotes(headline).then(add);
    void loadPermission().then(add);
    this.#services = new PageServices(this, servicesBelow(headline), (services) => add({ services }));
    void this.#services.load();
  }

  // What the adviser makes of the paper.

  #change(change: (parts: PaperParts) => PaperParts): void {
    this.setState(({ parts }) => ({ parts: parts && change(parts) }));
  }

  #has(blockId: Id): boolean {
    return this.state.parts?.news?.some(({ id }) => isSameId(id, blockId)) ?? false;
  }

  #changeHeadline(choice: Partial<Headline>): void {
    this.#change((parts) => ({ ...parts, headline: { ...parts.headline, ...choice } }));
  }

  #replaceHeadline(item: HeadlineItem): void {
    const chosen = { userItem: [item], userComment: [] };
    this.#changeHeadline(chosen);
    // The server may know more of the item than the page that it was chosen on.
    void this.#readHeadline(chosen);
  }

  /** A choice that is newer than the one shown counts more than what the server says. */
  async #readHeadline(shown: Pick<Headline, "userItem" | "userComment">): Promise<void> {
    const { parts } = this.state;
    if (!parts) return;
    const { data: read } = await loadPaper(parts.headline.id, this.token);
    const { userItem, userComment } = this.state.parts?.headline ?? {};
    if (read && userItem === shown.userItem && userComment === shown.userComment)
      this.#changeHeadline({ userItem: read.userItem?.length ? read.userItem : userItem, userComment: read.userComment });
  }

  async #toggle(block: HideableBlock): Promise<void> {
    const hide = !block.hide;
    // Of the advertisement only a share will tell.
    const isKept = block.type === "ADSHOW" || (await this.askServer(() => this.#hide(block, hide))).success;
    if (isKept) this.#change((parts) => withHidden(parts, block, hide));
  }

  #hide(block: HideableBlock, hide: boolean) {
    return api.transformModuleHideState(hideRequest(block, this.state.parts!.headline.id, hide));
  }

  // How it goes out.

  override onShareWechat(target: WechatTarget): void {
    void this.#share(target);
  }

  readonly #share = this.oneAtATime(async (target: WechatTarget) => {
    const { parts } = this.state;
    if (!parts) return;
    const { id, title } = parts.headline;
    const { data: card } = await this.askServer(linkCard, { parts, user: this.signedIn.user, start: () => this.startShare() });
    if (card) this.shareCard(card, target, { "respondent.realm": "HEADLINE", "respondent.entityId": id, title });
  });

  async #copyOverview(items: readonly HeadlineItem[]): Promise<void> {
    const isCopied = await clipboard.setString(overviewText(items));
    this.showToast(isCopied ? "复制成功\n分享朋友圈时长按粘贴即可" : "复制失败");
  }

  // What is opened from it.

  get #blocks() {
    const { parts } = this.state;
    return parts ? paperBlocks(parts) : [];
  }

  readonly #actions: PaperActions = {
    toggle: (block) => void this.#toggle(block),
    shareCalendar: () => this.#calendar.current?.open(),
    copyOverview: (items) => void this.#copyOverview(items),
    makePoster: (item, index) =>
      this.showModal(screenName.LEADS_HEADLINE_SHARE_POSTER, { data: { headlineOrigin: this.state.parts!.headline, item, index } }),
    comment: (data) => this.pushModal(screenName.LEADS_HEADLINE_COMMENT, { data }),
    replaceHeadline: () => {
      const parts = this.state.parts!;
      const hasOpinion = parts.headline.userComment?.some(({ comment }) => comment);
      // Also the news that still wait for the quotes above them.
      this.pushModal(screenName.LEADS_HEADLINE_REPLACE, { data: paperBlocks({ quotes: [], ...parts }), hasOpinion });
    },
    showArticle: ({ url = "" }) => this.pushModal(screenName.LEADS_HEADLINE_ARTICLE_DETAIL, { url }),
    followBanner: (banner) => this.follow(bannerTarget(banner)),
    pickServices: () => void this.#services?.pick(),
    showService: (service) => this.#services?.open(service),
    showToast: (text) => this.showToast(text),
  };

  override renderBody() {
    const { user } = this.signedIn;
    const blocks = this.#blocks;
    const calendar = blocks.find((block) => block.type === "CALENDAR");
    return (
      <>
        <div className={styles.paper}>
          {blocks.map((block) => (
            <PaperModule key={"id" in block ? block.id : block.type} block={block} user={user} actions={this.#actions} />
          ))}
        </div>
        {calendar && <SharedCalendar ref={this.#calendar} calendar={calendar} adviser={user} screen={this} />}
      </>
    );
  }

  override renderModal() {
    // Before the paper stands there is nothing to forward.
    const forward = this.state.parts && (() => this.showShareSheet({}));
    return <Footer rightItemInfo={{ title: "立即转发获客", onPress: forward }} />;
  }
}
