import { createRef } from "react";
import { recommendation } from "@/cards/feed/sharing/recommendation";
import { Card } from "@/cards/SharePageModules/SharePageModules";
import { asRecord, asString, compact, enumType } from "@/common";
import { asWebAddress } from "@/common/asWebAddress";
import { onRetryAll } from "@/common/retryAll";
import type { User } from "@/common/User";
import { BaseTouchable } from "@/components/baseControls";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import type { PageToAppMessage } from "@/components/WebView/messages";
import type { WebViewHandle } from "@/components/WebView/WebViewProps";
import type { OwnerContent } from "@/net/records/OwnerContent";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import type { SharedCard } from "@/screen/services/SharedCard";
import { shareOrigin } from "@/screen/services/shareOrigin";
import type { StartedShare } from "@/screen/services/StartedShare";
import { Screen } from "@/uiKit";
import type { Article } from "./Article";
import { ArticleBlock } from "./ArticleBlock";
import { loadArticle, type ArticleSource } from "./loadArticle";
import { PastedPictures } from "./PastedPictures";
import { saveArticle, type SavedArticle } from "./saveArticle";
import { ArticleServices } from "./services/ArticleServices";
import styles from "./ArticleEditor.module.css";

interface State {
  /**
   * The article with its text as it was last loaded or saved. Later changes are only in the editing page. Null if the
   * article can't be read.
   */
  article?: Article | null;
  /**
   * True once the editing page has drawn the article. Until then, the services below it are hidden, because the article
   * would push them down.
   */
  isDrawn: boolean;
  hidesCard: boolean;
  saved?: OwnerContent;
}

/** Edits an article, saves it as a page of the adviser's own, and shares this page. */
export class ArticleEditor extends Screen<ArticleSource, State> {
  /** Without a `title` here, the header would show the parameter `title`, which is the article's. */
  static override readonly screenOptions: ScreenOptions = { title: "编辑文章", showFooter: true };

  readonly #page = createRef<WebViewHandle>();
  readonly #pictures = new PastedPictures();
  /** The summary and the first picture of the current text, as the editing page reports them. */
  #reported: Pick<Article, "summary" | "avatar"> = {};

  constructor(props: ArticleEditor["props"]) {
    super(props);
    this.state = { ...this.state, isDrawn: false, hidesCard: false };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    void this.#load();
    this.onUnmount(onRetryAll(() => void (this.state.article === null && this.#load())));
  }

  readonly #load = this.oneAtATime(async () => {
    this.setState({ article: undefined });
    const { data } = await this.callServer(loadArticle, this.props);
    if (data) this.setState({ article: data.article ?? null });
  });

  /** Runs the action, or shows why it isn't possible yet. */
  #withArticle(action: () => void): void {
    const { article, isDrawn } = this.state;
    if (article && isDrawn) action();
    else this.showToast(article === null ? "文章加载失败，请先点击重试" : "文章正在加载，请稍候");
  }

  readonly #onMessage = ({ type, data }: PageToAppMessage): void => {
    const { description, summary, avatar, data: request } = asRecord(data) ?? {};
    if (type === "onRenderEnd") this.setState({ isDrawn: true });
    // Keeps the previous summary or picture if the message contains no new one. A pasted picture doesn't count, because it has
    // no web address yet.
    this.#reported = { summary: asString(summary) || this.#reported.summary, avatar: asWebAddress(avatar) ?? this.#reported.avatar };
    if (type === "content") this.hideLoading();
    const target = asRecord(request)?.shareType;
    if (type === "content" && (target === "微信好友" || target === "朋友圈")) void this.#publish(asString(description) ?? "", target);
  };

  #reset(): void {
    this.#page.current?.setContent({ description: this.state.article?.description, change: false });
  }

  override onShareWechat(shareType: WechatTarget): void {
    // Before the page replies, it reads and reduces the pasted photos, which can take seconds.
    this.showLoading();
    this.#page.current?.sendMessage({ event: "getContent", data: { shareType } });
  }

  readonly #publish = this.submitOnce(async (description: string, target: WechatTarget) => {
    const { article, hidesCard } = this.state;
    if (!article) return false;
    const { summary = this.#reported.summary, avatar } = article;
    const edited = { ...article, description, summary, avatar: avatar || this.#reported.avatar };
    const link = "uri" in this.props ? this.props.uri : undefined;
    const saving = this.callServer(saveArticle, { article: edited, link, hidesCard }, this.#pictures);
    const [{ data: saved }, share] = await Promise.all([saving, this.startShare()]);
    if (!saved) return false;
    this.showToast("保存成功");
    this.setState({ article: { ...article, description: saved.article.description }, saved: saved.content });
    await this.#forward(share, saved, target);
    return false;
  });

  async #forward(share: StartedShare, saved: SavedArticle, target: WechatTarget): Promise<void> {
    const card = await articleCard(share, saved, this.signedIn.user);
    this.shareCard(card, target, {
      "respondent.realm": "OWNER_CONTENT",
      "respondent.entityId": saved.content.id,
      title: card.title,
    });
  }

  override renderBody() {
    const { article, hidesCard, isDrawn, saved } = this.state;
    return (
      <>
        <Card
          data={{ type: "CARD", hide: hidesCard }}
          toast={(text) => this.showErrorToast(text)}
          onHideAction={() => this.setState({ hidesCard: !hidesCard })}
        />
        <ArticleBlock ref={this.#page} article={article} onMessage={this.#onMessage} onRetry={() => void this.#load()} />
        <div hidden={article !== null && !isDrawn}>
          <ArticleServices screen={this} saved={saved} />
        </div>
      </>
    );
  }

  override renderModal() {
    return (
      <div className={styles.bar}>
        <BaseTouchable className={styles.reset} onPress={() => this.#withArticle(() => this.#reset())}>
          重置
        </BaseTouchable>
        <BaseTouchable className={styles.save} onPress={() => this.#withArticle(() => this.showShareSheet({}))}>
          保存并转发
        </BaseTouchable>
      </div>
    );
  }
}

/** Returns the WeChat card that links to the saved article. */
async function articleCard(share: StartedShare, { content, article, hidesCard }: SavedArticle, user: User): Promise<SharedCard> {
  const { SharePage, shareRegisterSource } = enumType;
  const origin = shareOrigin(content.id, shareRegisterSource.FORWARD_ASSISTANT, user);
  const url = await share.link(SharePage.ASSISTANT, { ...origin, hideCard: hidesCard });
  const { title, avatar, summary } = article;
  return { share, title, url, text: summary || recommendation(user), img: avatar || compact.SHARE_TRANSMIT_ICON };
}
