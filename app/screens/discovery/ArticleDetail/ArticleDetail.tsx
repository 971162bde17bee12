import type { RelatedServices } from "@/cards/RelatedProduct/RelatedServices";
import { hideCard } from "@/cards/SharePageModules/Card/cardSetting";
import { PageServices } from "@/cards/SharePageModules/Product/PageServices";
import { Card } from "@/cards/SharePageModules/SharePageModules";
import { enumType, image, listOf, screenName } from "@/common";
import type { SignInContext } from "@/common/User";
import { webAddress } from "@/common/webAddress";
import { recordOf, type PageToAppMessage } from "@/components/WebView/messages";
import { isUnanswered } from "@/net/answerOf";
import type { Article } from "@/net/records/Article";
import type { ChosenService } from "@/net/records/ChosenService";
import type { Id } from "@/net/records/Id";
import { shareOrigin } from "@/screen/services/shareOrigin";
import type { StartedShare } from "@/screen/services/StartedShare";
import { finishShareTask } from "@/storage/shareTasks";
import { Screen } from "@/uiKit";
import { articleServices, linkedService, ownInsurances, withInsurances } from "./articleServices";
import { ArticleText } from "./ArticleText";
import { BelowArticle } from "./BelowArticle";
import { type CardEntry, changeCardEntry, PUBLISHED, readCardEntry } from "./cardEntry";
import { loadArticle } from "./loadArticle";

export interface ArticleDetailParams extends Partial<SignInContext> {
  /** Some openers know an article by the id in shared links. "保险" is an insurance article. */
  param: { value?: Id; subscribeCategory?: string };
  /** A `sourceType`. */
  type?: number;
  /** Told when the article may have come onto the smart card again or gone from it. */
  callback?: () => void;
}

interface State {
  /** Missing until it stands with all that it recommends. */
  article?: Article;
  services: RelatedServices;
  hidesCard: boolean;
  /** What the adviser recommends with it. */
  own: readonly ChosenService[];
  /** Missing when it couldn't be read. */
  cardEntry?: CardEntry;
  /** The adviser's choices are known: what can be pressed below the article stays where it is. */
  areChoicesRead: boolean;
  isDrawn: boolean;
}

const { SharePage, shareRegisterSource, sharePlatform } = enumType;

/** One of the enterprise's articles, and what the adviser adds to it before sharing it. */
export class ArticleDetail extends Screen<ArticleDetailParams, State> {
  static override readonly frame = { title: "资讯详情" };

  readonly #id: Id = this.props.param?.value ?? "";
  readonly #isInsurance = this.props.param?.subscribeCategory === "保险";
  readonly #services = new PageServices(
    this,
    {
      entries: [{ position: "ARTICLE", positionEntity: { realm: "ARTICLE", entityId: this.#id } }, "ARTICLE"],
      picker: { type: enumType.type.content, entityId: this.#id },
    },
    (own) => this.setState({ own }),
  );

  /** The last change of it has got no answer. */
  #isEntryUnsure = false;

  constructor(props: ArticleDetail["props"]) {
    super(props);
    this.state = { ...this.state, services: {}, hidesCard: false, own: [], areChoicesRead: false, isDrawn: false };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    void this.#load();
    void this.#loadChoices();
  }

  async #load(): Promise<void> {
    const ownServices = this.#isInsurance && this.askServer(ownInsurances, this.signedIn.user.entId);
    const { data } = await this.untilLoaded(loadArticle, this.#id, this.props.type);
    const { article, hidesCard = false } = data;
    if (!article) return this.showToast("内容已失效！", () => this.back());
    const products = listOf(article.prds);
    // Without the adviser's own insurances there is still the article.
    const { data: insurances = [] } = (await ownServices) || {};
    this.setState({ article, hidesCard, services: articleServices(withInsurances(products, insurances)) });
  }

  async #loadChoices(): Promise<void> {
    const [cardEntry] = await Promise.all([readCardEntry(this.#id), this.#services.load()]);
    this.setState({ cardEntry, areChoicesRead: true });
  }

  // What the adviser makes of it.

  async #hideCard(hide: boolean): Promise<void> {
    const { data: hidesCard } = await this.askServer(hideCard, { realm: "ARTICLE", entityId: this.state.article!.outId }, hide);
    if (hidesCard !== undefined) this.setState({ hidesCard });
  }

  readonly #recommend = this.oneAtATime(async (isWanted: boolean) => {
    const { cardEntry } = this.state;
    const entry = this.#isEntryUnsure ? undefined : cardEntry;
    const change = { article: this.#id, entry, isWanted, user: this.signedIn.user, onChange: this.props.callback };
    const reply = await this.askServer(changeCardEntry, change);
    this.#isEntryUnsure = isUnanswered(reply);
    // The switch shows what has become of a change that got lost, where that can be told.
    const present = this.#isEntryUnsure ? await readCardEntry(this.#id) : reply.data;
    if (present !== undefined) this.setState({ cardEntry: present });
  });

  // How it goes out.

  readonly #share = this.oneAtATime(async () => {
    const { article, hidesCard } = this.state;
    const { user } = this.signedIn;
    const share = await this.startShare();
    if (!article || !share.id) return;
    const { outId, title, summary, pictureUrl: img, shareConfigValue: options } = article;
    const origin = shareOrigin(outId, shareRegisterSource.INFORMATION, user);
    const url = await share.link(SharePage.DISCOVER_NEWS, { ...origin, hideCard: hidesCard, articleId: this.#id });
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

  // What is opened from it.

  readonly #hear = ({ type, data }: PageToAppMessage): void => {
    const sent = recordOf(data);
    switch (type) {
      case "onRenderEnd":
        return this.setState({ isDrawn: true });
      case "pdf":
      case "video":
        return this.#openFile(type, recordOf(sent[type]));
      case "product":
      case "transaction":
      case "ins": {
        const service = linkedService(type, sent.product);
        if (service) this.#services.open(service);
      }
    }
  };

  #openFile(type: "pdf" | "video", { title: name, uri: address }: Record<string, unknown>): void {
    const uri = webAddress(address);
    const title = typeof name === "string" ? name : undefined;
    if (!uri) return;
    if (type === "pdf") this.showModal(screenName.COMPONENTS_PDF, { title, uri });
    else this.pushModal(screenName.PLAINVIDEO, { title, videoUrl: uri });
  }

  override renderHeader() {
    const mayShare = Number(this.state.article?.shareCfg) === 1;
    return this.headerWith(mayShare ? { rightIcon: image.icon.share, rightLabel: "分享", onPressRight: () => void this.#share() } : {});
  }

  override renderBody() {
    const { article, hidesCard, services, own, cardEntry, areChoicesRead, isDrawn } = this.state;
    if (!article) return null;
    return (
      <>
        <Card
          data={{ type: "CARD", hide: hidesCard }}
          toast={(text) => this.showToast(text)}
          onHideAction={() => void this.#hideCard(!hidesCard)}
        />
        <ArticleText article={article} onMessage={this.#hear} />
        {isDrawn && areChoicesRead && (
          <BelowArticle
            services={services}
            own={own}
            isOnCard={cardEntry === PUBLISHED}
            onPick={() => void this.#services.pick()}
            onOpen={this.#services.open}
            onRecommend={(isWanted) => void this.#recommend(isWanted)}
          />
        )}
      </>
    );
  }
}
