/*
 * Shows one wealth article under the adviser's business card and passes it on to WeChat. Two
 * queries feed the body: the article, and whether the card is hidden on the article's page.
 * Toggling the card writes the setting to the server first and then into the second query's data,
 * so the body follows the server. Sharing reads the loaded article, which is why the share button
 * depends on it. An article that is missing from the first load on leads to a short message and
 * then back.
 */
import { setCardHidden, loadIsCardHidden } from "@/cards/SharePageModules/Card/cardSetting";
import { Card } from "@/cards/SharePageModules/SharePageModules";
import { api, convertDate, enumType, image } from "@/common";
import { screenPictures } from "@/common/images/screenPictures";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import type { ApiResult } from "@/net/call";
import type { WealthArticle } from "@/net/records/WealthArticle";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { shareOrigin } from "@/screen/services/shareOrigin";
import { Screen, WebView } from "@/uiKit";
import { ClosingContent } from "../ClosingContent/ClosingContent";
import styles from "./WealthDetail.module.css";

export interface WealthDetailParams {
  id: string;
}

interface Loaded {
  /** Missing if it no longer exists. */
  article?: WealthArticle;
}

/** The time for which the message about a missing article shows before the screen closes. */
const MESSAGE_MS = 500;

const { SharePage, shareRegisterSource } = enumType;

/** An article on wealth. The adviser can share it, with or without their business card. */
export class WealthDetail extends Screen<WealthDetailParams> {
  static override readonly screenOptions: ScreenOptions = { title: "资讯详情" };

  /**
   * Reading and writing the card setting both use this key, so they concern the same page.
   * `loadWealthArticle` builds the same pair, so a change of the realm has to be made there too.
   */
  readonly #page = { realm: "ARTICLE", entityId: this.props.id } as const;
  readonly #loaded = this.requiredQuery(() => this.#load());
  readonly #isCardHidden = this.query(() => loadIsCardHidden(this.#page));

  /** Keeps the article on the screen if it is withdrawn while the adviser is reading it. */
  async #load(): Promise<ApiResult<Loaded>> {
    const { data, ...reply } = await api.getFortuneInfoById(this.props.id);
    // `data` is set even when the reply has no article. `renderBody` can therefore tell "not
    // loaded yet" (no `data`) from "no longer there" (`data` without `article`).
    return { ...reply, data: { article: data ?? this.#loaded.data?.article } };
  }

  readonly #setCardHidden = this.oneAtATime(async (hide: boolean) => {
    const { success } = await this.callServer(setCardHidden, this.#page, hide);
    // Changes only after the server accepted the setting, so a failed call leaves the card as it
    // was.
    if (success) this.#isCardHidden.setData(() => hide);
  });

  override onShareWechat(target: WechatTarget): void {
    void this.#share(target);
  }

  readonly #share = this.oneAtATime(async (target: WechatTarget) => {
    const article = this.#loaded.data?.article;
    const { user } = this.signedIn;
    if (!article) return;
    const { id } = this.props;
    // Taken before the first `await`, so a reload in the meantime can't mix two versions of the
    // article in one share.
    const { title, summary, avatar: img } = article;
    const share = await this.startShare();
    const url = await share.link(SharePage.WEALTH_DETAIL, { ...shareOrigin(id, shareRegisterSource.INFORMATION, user), title });
    // `||` rather than `??`, so that an empty summary also gives way to the sentence with the
    // adviser's name.
    const text = summary || `${user.name}为您推荐了一篇资讯，点击查看！`;
    this.shareCard({ share, title, text, img, url }, target, {
      "respondent.realm": "ARTICLE",
      "respondent.entityId": id,
      title,
      "field.name": "realmVersion",
      "field.value": "ARTICLE_GENE_WEALTH",
    });
  });

  override renderHeader() {
    return this.headerWith({
      rightIcon: image.icon.share,
      rightLabel: "分享",
      rightState: Boolean(this.#loaded.data?.article),
      onPressRight: () => this.showShareSheet({}),
    });
  }

  #renderMissing() {
    return (
      <ClosingContent onShown={() => this.later(MESSAGE_MS, () => this.back())}>
        {this.renderEmpty({ source: screenPictures.product.empty, title: this.props.title })}
      </ClosingContent>
    );
  }

  override renderBody() {
    const { data } = this.#loaded;
    const { data: isCardHidden = false, isPending } = this.#isCardHidden.getState();
    // Waits for the card setting too. Otherwise the default `false` would briefly show a card that
    // is hidden.
    if (!data || isPending) return null;
    if (!data.article) return this.#renderMissing();
    const { title, channel: author, description: content, timePublished } = data.article;
    const releaseTime = convertDate(timePublished, "yyyy/mm/dd hhmmss");
    return (
      <>
        <Card
          data={{ type: "CARD", hide: isCardHidden }}
          toast={(text) => this.showErrorToast(text)}
          onHideAction={() => void this.#setCardHidden(!isCardHidden)}
        />
        <div className={styles.article}>
          <WebView source="infor_content" data={{ title, author, releaseTime, content }} scrollEnabled={false} />
        </div>
      </>
    );
  }
}
