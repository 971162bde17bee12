import { hideCard } from "@/cards/SharePageModules/Card/cardSetting";
import { Card } from "@/cards/SharePageModules/SharePageModules";
import { convertDate, enumType, image } from "@/common";
import { screenPictures } from "@/common/images/screenPictures";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import type { WealthArticle } from "@/net/records/WealthArticle";
import { shareOrigin } from "@/screen/services/shareOrigin";
import { Screen, WebView } from "@/uiKit";
import { loadWealthArticle } from "./loadWealthArticle";
import styles from "./WealthDetail.module.css";

export interface WealthDetailParams {
  id: string;
}

interface State {
  /** Null for one that isn't there any more. */
  article?: WealthArticle | null;
  /** The page for customers goes without the adviser's card. */
  hidesCard: boolean;
}

/** Long enough to see that there is no article. */
const GLANCE_MS = 500;

const { SharePage, shareRegisterSource } = enumType;

/** An article on wealth, to be read and forwarded with the adviser's card. */
export class WealthDetail extends Screen<WealthDetailParams, State> {
  static override readonly frame = { title: "资讯详情" };

  constructor(props: WealthDetail["props"]) {
    super(props);
    this.state = { ...this.state, hidesCard: false };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    void this.#load();
  }

  async #load(): Promise<void> {
    const { data } = await this.untilLoaded(loadWealthArticle, this.props.id);
    if (data) this.setState(data);
    if (!data?.article) this.later(GLANCE_MS, () => this.back());
  }

  async #hideCard(hide: boolean): Promise<void> {
    const { data: hidesCard } = await this.askServer(hideCard, { realm: "ARTICLE", entityId: this.props.id }, hide);
    if (hidesCard !== undefined) this.setState({ hidesCard });
  }

  override onShareWechat(target: WechatTarget): void {
    void this.#share(target);
  }

  readonly #share = this.oneAtATime(async (target: WechatTarget) => {
    const { article } = this.state;
    const { user } = this.signedIn;
    if (!article) return;
    const { id } = this.props;
    const { title, summary, avatar: img } = article;
    const share = await this.startShare();
    const url = await share.link(SharePage.WEALTH_DETAIL, { ...shareOrigin(id, shareRegisterSource.INFORMATION, user), title });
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
      rightState: Boolean(this.state.article),
      onPressRight: () => this.showShareSheet({}),
    });
  }

  override renderBody() {
    const { article, hidesCard } = this.state;
    if (article === null) return this.renderEmpty({ source: screenPictures.product.empty, title: this.props.title });
    if (!article) return null;
    const { title, channel: author, description: content, timePublished } = article;
    const releaseTime = convertDate(timePublished, "yyyy/mm/dd hhmmss");
    return (
      <>
        <Card
          data={{ type: "CARD", hide: hidesCard }}
          toast={(text) => this.showToast(text)}
          onHideAction={() => void this.#hideCard(!hidesCard)}
        />
        <div className={styles.article}>
          <WebView source="infor_content" data={{ title, author, releaseTime, content }} scrollEnabled={false} />
        </div>
      </>
    );
  }
}
