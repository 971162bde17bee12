import { image } from "@/common";
import { buildConfig } from "@/common/buildConfig";
import { webAddress } from "@/common/webAddress";
import { share } from "@/components/Share/shareCard";
import type { WechatTarget } from "@/screen/services/Sharing";
import { Screen, WebView } from "@/uiKit";

export interface PaperArticleParams {
  url: string;
}

/** No foreign page tells when it begins to show. By then most have something to read, and nothing should lie over it. */
const PATIENCE_MS = 2000;

/** The whole article behind an item of the paper: a page of whoever has written it. */
export class PaperArticle extends Screen<PaperArticleParams> {
  readonly #url = webAddress(this.props.url);

  constructor(props: PaperArticle["props"]) {
    super(props);
    this.inital({ scrollEnabled: false });
  }

  override componentDidMount(): void {
    super.componentDidMount();
    if (this.#url) this.showLoading(PATIENCE_MS);
  }

  override onShareWechat(shareType: WechatTarget): void {
    share({
      title: "我精选了一篇财经文章，干货多多，快来一睹为快吧",
      text: "这篇文章写的很好，也分享给你",
      img: buildConfig.pictures.headlineArticleShare,
      url: this.#url,
      shareType,
    });
  }

  override renderHeader() {
    return this.headerWith({
      rightIcon: this.#url && image.icon.share,
      rightLabel: "分享",
      onPressRight: () => this.showShareSheet({}),
    });
  }

  override renderBody() {
    const hideLoading = () => this.hideLoading();
    return <WebView source={{ uri: this.#url }} onNavigationStateChange={hideLoading} onLoadEnd={hideLoading} />;
  }
}
