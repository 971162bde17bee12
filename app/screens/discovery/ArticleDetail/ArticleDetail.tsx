import { setCardHidden, loadIsCardHidden } from "@/cards/SharePageModules/Card/cardSetting";
import { PageServices } from "@/cards/SharePageModules/Product/PageServices";
import { Card } from "@/cards/SharePageModules/SharePageModules";
import { enumType, image, asArray, asRecord, screenName } from "@/common";
import { asWebAddress } from "@/common/asWebAddress";
import type { MaybeSignedIn } from "@/common/User";
import type { PageToAppMessage } from "@/components/WebView/messages";
import type { ApiResult } from "@/net/call";
import type { Query } from "@/net/Query";
import type { Article } from "@/net/records/Article";
import type { ChosenService } from "@/net/records/ChosenService";
import type { Id } from "@/net/records/Id";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { shareOrigin } from "@/screen/services/shareOrigin";
import type { StartedShare } from "@/screen/services/StartedShare";
import { finishShareTask } from "@/storage/shareTasks";
import { Screen } from "@/uiKit";
import { articleServices, linkedService, ownInsurances, withInsurances } from "./articleServices";
import { ArticleText } from "./ArticleText";
import { BelowArticle } from "./BelowArticle";
import { changeCardEntry, isOnCard, readCardEntry } from "./cardEntry";
import { loadArticle } from "./loadArticle";

export interface ArticleDetailParams extends Partial<MaybeSignedIn> {
  /**
   * `value` is the article's `id` or, from some screens, its `outId`. `subscribeCategory` is "保险" for insurance articles.
   */
  param: { value?: Id; subscribeCategory?: string };
  /** Determines from which service the article is loaded. A value of `sourceType`. */
  type?: number;
}

interface State {
  /** The services that the adviser has added. */
  own: readonly ChosenService[];
  hasLoadedOwn: boolean;
  isDrawn: boolean;
}

const { SharePage, shareRegisterSource, sharePlatform } = enumType;

/** An article of the enterprise. Before sharing it, advisers can add services to it and hide their own card. */
export class ArticleDetail extends Screen<ArticleDetailParams, State> {
  static override readonly screenOptions: ScreenOptions = { title: "资讯详情" };

  readonly #id: Id = this.props.param?.value ?? "";
  readonly #isInsurance = this.props.param?.subscribeCategory === "保险";
  readonly #article: Query<ApiResult<{ article?: Article }>> = this.requiredQuery(() => this.#loadArticle());
  /** Loads whether the adviser's card is hidden. Missing until the article has loaded, because the call needs its `outId`. */
  #isCardHidden?: Query<ApiResult<boolean>>;
  readonly #insurances = this.#isInsurance ? this.query(() => ownInsurances(this.signedIn.user.entId)) : undefined;
  /** The article's entry on the smart card. If it can't be loaded, the switch 推荐到我的智能名片 is off. */
  readonly #cardEntry = this.silentQuery(() => readCardEntry(this.#id));
  readonly #services = new PageServices(
    this,
    {
      entries: [{ position: "ARTICLE", positionEntity: { realm: "ARTICLE", entityId: this.#id } }, "ARTICLE"],
      picker: { type: enumType.type.content, entityId: this.#id },
    },
    (own) => this.setState({ own }),
  );

  constructor(props: ArticleDetail["props"]) {
    super(props);
    this.state = { ...this.state, own: [], hasLoadedOwn: false, isDrawn: false };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.onUnmount(this.#article.subscribe(() => this.#openArticle()));
    void this.#services.load().then(() => this.setState({ hasLoadedOwn: true }));
  }

  /** Keeps the article on the screen if it is withdrawn while the adviser is reading it. */
  async #loadArticle(): Promise<ApiResult<{ article?: Article }>> {
    const reply = await loadArticle(this.#id, this.props.type);
    const shown = this.#article.data;
    return shown?.article && reply.data && !reply.data.article ? { success: true, data: shown } : reply;
  }

  #openArticle(): void {
    const { data } = this.#article;
    if (!data) return;
    const { article } = data;
    if (!article) return this.showToast("内容已失效！", () => this.back());
    this.#isCardHidden ??= this.query(() => loadIsCardHidden({ realm: "ARTICLE", entityId: article.outId }));
  }

  // The adviser's changes to the article.

  readonly #setCardHidden = this.oneAtATime(async (hide: boolean) => {
    const { outId: entityId } = this.#article.data!.article!;
    const { success } = await this.callServer(setCardHidden, { realm: "ARTICLE", entityId }, hide);
    if (success) this.#isCardHidden?.setData(() => hide);
  });

  readonly #recommend = this.oneAtATime(async (isRecommended: boolean) => {
    const { data: entry } = await this.callServer(
      changeCardEntry,
      { article: this.#id, isRecommended, user: this.signedIn.user },
      this.#cardEntry,
    );
    if (entry) this.#cardEntry.setData(() => entry);
  });

  // Sharing.

  readonly #share = this.oneAtATime(async () => {
    const { article } = this.#article.data ?? {};
    // Loads this setting first, because the share must not contain a card that the adviser has hidden.
    const isCardHidden = this.#isCardHidden && (await this.loadCurrentData(this.#isCardHidden));
    if (!article || isCardHidden === undefined) return;
    const { user } = this.signedIn;
    const share = await this.startShare();
    if (!share.id) return;
    const { outId, title, summary, pictureUrl: img, shareConfigValue: options } = article;
    const origin = shareOrigin(outId, shareRegisterSource.INFORMATION, user);
    const url = await share.link(SharePage.DISCOVER_NEWS, { ...origin, hideCard: isCardHidden, articleId: this.#id });
    const text = summary || `${user.name}为您推荐了一篇资讯，点击查看！`;
    void this.showShare({ title, text, img, url, options, shareStyle: { bottom: 0 } }, (platform) =>
      this.#record(share, article, platform),
    );
  });

  #record(share: StartedShare, { outId, title }: Article, platform: number): void {
    if (this.#isInsurance) void finishShareTask("article");
    const target = platform === sharePlatform.WX ? "微信好友" : "朋友圈";
    void share.record(target, { "respondent.realm": "ARTICLE", "respondent.entityId": outId, title });
  }

  // Messages from the article's page, such as pressed links.

  readonly #onPageMessage = ({ type, data }: PageToAppMessage): void => {
    const sent = asRecord(data) ?? {};
    switch (type) {
      case "onRenderEnd":
        return this.setState({ isDrawn: true });
      case "pdf":
      case "video":
        return this.#openFile(type, asRecord(sent[type]) ?? {});
      case "product":
      case "transaction":
      case "ins": {
        const service = linkedService(type, sent.product);
        if (service) this.#services.open(service);
      }
    }
  };

  #openFile(type: "pdf" | "video", { title: name, uri: address }: Record<string, unknown>): void {
    const uri = asWebAddress(address);
    const title = typeof name === "string" ? name : undefined;
    if (!uri) return;
    if (type === "pdf") this.showModal(screenName.COMPONENTS_PDF, { title, uri });
    else this.pushModal(screenName.PLAINVIDEO, { title, videoUrl: uri });
  }

  override renderHeader() {
    const mayShare = Number(this.#article.data?.article?.shareCfg) === 1;
    return this.headerWith(mayShare ? { rightIcon: image.icon.share, rightLabel: "分享", onPressRight: () => void this.#share() } : {});
  }

  override renderBody() {
    const { article } = this.#article.data ?? {};
    if (!article) return null;
    const isCardHidden = this.#isCardHidden?.data === true;
    const { own, hasLoadedOwn, isDrawn } = this.state;
    const { data: insurances = [], isPending = false } = this.#insurances?.getState() ?? {};
    // The services and the switch appear when everything has loaded, so that they don't move afterwards.
    const isComplete = isDrawn && hasLoadedOwn && !isPending && !this.#cardEntry.getState().isPending;
    return (
      <>
        <Card
          data={{ type: "CARD", hide: isCardHidden }}
          toast={(text) => this.showErrorToast(text)}
          onHideAction={() => void this.#setCardHidden(!isCardHidden)}
        />
        <ArticleText article={article} onMessage={this.#onPageMessage} />
        {isComplete && (
          <BelowArticle
            services={articleServices(withInsurances(asArray(article.prds), insurances))}
            own={own}
            isOnCard={isOnCard(this.#cardEntry.data)}
            onPick={() => void this.#services.pick()}
            onOpen={this.#services.open}
            onRecommend={(isWanted) => void this.#recommend(isWanted)}
          />
        )}
      </>
    );
  }
}
