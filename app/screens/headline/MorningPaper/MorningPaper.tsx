import { createRef } from "react";
import { PageServices } from "@/cards/SharePageModules/Product/PageServices";
import { api, asArray, screenName } from "@/common";
import { isSameId } from "@/common/isSameId";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import { clipboard } from "@/native/clipboard";
import type { ApiResult } from "@/net/call";
import type { Query } from "@/net/Query";
import type { Headline, HeadlineItem } from "@/net/records/Headline";
import type { Id } from "@/net/records/Id";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { Footer, Screen } from "@/uiKit";
import { onPaperChange } from "../paperChanges";
import { SharedCalendar } from "../SharedCalendar/SharedCalendar";
import { bannerTarget } from "./bannerTarget";
import { createPaperCard } from "./createPaperCard";
import { type HideableBlock, hideRequest, withHidden } from "./hiding";
import { loadNews } from "./loadNews";
import { loadPaper, loadQuotes, loadCommentPermission, servicesBelow } from "./loadPaper";
import { overviewText } from "./overviewText";
import { paperBlocks, type PaperParts, shownDay } from "./paperBlocks";
import { type PaperActions, PaperModule } from "./PaperModule";
import styles from "./MorningPaper.module.css";

export interface MorningPaperParams {
  /** If it is missing, the latest paper is shown. */
  id?: Id;
}

/** The parts of the paper that don't come from a query. */
type State = Pick<PaperParts, "services" | "hidesBanner">;

/** The day's financial news, which advisers adapt and share with their customers. */
export class MorningPaper extends Screen<MorningPaperParams, State> {
  static override readonly screenOptions: ScreenOptions = { showFooter: true };

  /** The id of the paper on the screen. For the latest paper, it is set after the first load, so that a reload doesn't open a newer one. */
  #id = this.props.id;
  readonly #paper: Query<ApiResult<Headline>> = this.requiredQuery(() => this.#loadPaper());
  readonly #permission = this.silentQuery(loadCommentPermission);
  // `#news`, `#quotes` and `#services` are created when the paper has loaded, because they need its data.
  #news?: Query<Awaited<ReturnType<typeof loadNews>>>;
  #quotes?: Query<Awaited<ReturnType<typeof loadQuotes>>>;
  #services?: PageServices;
  readonly #calendar = createRef<SharedCalendar>();

  override componentDidMount(): void {
    super.componentDidMount();
    this.onUnmount(
      onPaperChange({
        REPLACE: (item, blockId) => this.#changeHeadline({ userItem: [item], userComment: [] }, blockId),
        COMMENT: (comment, blockId) => this.#changeHeadline({ userComment: [comment] }, blockId),
      }),
    );
    this.onUnmount(this.#paper.subscribe(() => this.#onPaperLoaded()));
  }

  /** Loads the paper. If it has been withdrawn meanwhile, keeps the current data, so that the adviser can go on reading. */
  async #loadPaper(): Promise<ApiResult<Headline>> {
    const reply = await loadPaper(this.#id, this.token);
    const shown = this.#paper.data;
    return shown && reply.data && reply.data.status !== "PUBLISHED" ? { success: true, data: shown } : reply;
  }

  #onPaperLoaded(): void {
    const { data: headline } = this.#paper;
    if (!headline) return;
    if (headline.status !== "PUBLISHED") return this.showToast("内容已失效！", () => this.back());
    if (this.#news) return;
    this.#id = headline.id;
    this.#news = this.requiredQuery(() => loadNews(headline));
    this.#quotes = this.silentQuery(() => loadQuotes(headline));
    this.#services = new PageServices(this, servicesBelow(headline), (services) => this.setState({ services }));
    void this.#services.load();
  }

  /** The data for the page. Undefined until the paper has loaded. */
  get #parts(): PaperParts | undefined {
    const { data: headline } = this.#paper;
    if (headline?.status !== "PUBLISHED") return undefined;
    const { data, isPending = true } = this.#quotes?.getState() ?? {};
    const quotes = isPending ? undefined : asArray(data);
    const mayComment = this.#permission.data === "PUBLISHED";
    const { services, hidesBanner } = this.state;
    return { headline, news: this.#news?.data, quotes, mayComment, services, hidesBanner };
  }

  // Changing the paper.

  /** Shows a saved change before the paper has been reloaded. Ignores changes to another paper. */
  #changeHeadline(change: Partial<Headline>, blockId: Id): void {
    if (this.#news?.data?.some(({ id }) => isSameId(id, blockId))) this.#paper.setData((headline) => ({ ...headline, ...change }));
  }

  async #toggle(block: HideableBlock): Promise<void> {
    const hide = !block.hide;
    // Hiding the advertisement isn't stored with the paper. Instead, `createPaperCard` hides it in each share.
    if (block.type === "ADSHOW") return this.setState({ hidesBanner: hide });
    const { success } = await this.callServer(() => api.transformModuleHideState(hideRequest(block, this.#id!, hide)));
    if (success) this.#paper.setData((headline) => withHidden({ ...this.#parts, headline }, block, hide).headline);
  }

  /** Opens a form that replaces the headline or comments on it. Reloads outdated data first. */
  readonly #editHeadline = this.oneAtATime(async (open: (parts: PaperParts) => void) => {
    const headline = await this.loadCurrentData(this.#paper);
    if (headline) open({ ...this.#parts, headline });
  });

  // Sharing.

  override onShareWechat(target: WechatTarget): void {
    void this.#share(target);
  }

  readonly #share = this.oneAtATime(async (target: WechatTarget) => {
    const parts = this.#parts;
    if (!parts) return;
    const { id, title } = parts.headline;
    const { data: card } = await this.callServer(createPaperCard, { parts, user: this.signedIn.user, start: () => this.startShare() });
    if (card) this.shareCard(card, target, { "respondent.realm": "HEADLINE", "respondent.entityId": id, title });
  });

  async #copyOverview(items: readonly HeadlineItem[]): Promise<void> {
    const isCopied = await clipboard.setString(overviewText(items, shownDay(this.#paper.data!)));
    this.showToast(isCopied ? "复制成功\n分享朋友圈时长按粘贴即可" : "复制失败");
  }

  // Blocks and their buttons.

  get #blocks() {
    const parts = this.#parts;
    return parts ? paperBlocks(parts) : [];
  }

  readonly #actions: PaperActions = {
    toggleHidden: (block) => void this.#toggle(block),
    shareCalendar: () => this.#calendar.current?.open(),
    copyOverview: (items) => void this.#copyOverview(items),
    makePoster: (item, index) =>
      this.showModal(screenName.LEADS_HEADLINE_SHARE_POSTER, { data: { headlineOrigin: this.#paper.data!, item, index } }),
    comment: () =>
      void this.#editHeadline((parts) => {
        const data = paperBlocks(parts).find((block) => block.type === "FINANCE");
        if (data) this.pushModal(screenName.LEADS_HEADLINE_COMMENT, { data });
      }),
    replaceHeadline: () =>
      void this.#editHeadline((parts) => {
        const hasOpinion = parts.headline.userComment?.some(({ comment }) => comment);
        // Without quotes, `paperBlocks` would leave out the news below them. Therefore, an empty list replaces quotes that are still loading.
        this.pushModal(screenName.LEADS_HEADLINE_REPLACE, { data: paperBlocks({ ...parts, quotes: parts.quotes ?? [] }), hasOpinion });
      }),
    showArticle: ({ url = "" }) => this.pushModal(screenName.LEADS_HEADLINE_ARTICLE_DETAIL, { url }),
    openBanner: (banner) => this.openTarget(bannerTarget(banner)),
    pickServices: () => void this.#services?.pick(),
    showService: (service) => this.#services?.open(service),
    showErrorToast: (text) => this.showErrorToast(text),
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
    // Without `onPress`, the button is disabled.
    const forward = this.#parts && (() => this.showShareSheet({}));
    return <Footer rightItemInfo={{ title: "立即转发获客", onPress: forward }} />;
  }
}
