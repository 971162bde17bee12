import { image } from "@/common";
import { buildConfig } from "@/common/buildConfig";
import { shareLink } from "@/components/Share/shareLink";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import { ForeignPage } from "@/uiKit";

export interface PaperArticleParams {
  url: string;
}

/** The full article of a news item, on its publisher's site. */
export class PaperArticle extends ForeignPage<PaperArticleParams> {
  constructor(props: PaperArticle["props"]) {
    super(props, props.url);
  }

  override onShareWechat(shareType: WechatTarget): void {
    shareLink({
      title: "我精选了一篇财经文章，干货多多，快来一睹为快吧",
      text: "这篇文章写的很好，也分享给你",
      img: buildConfig.pictures.headlineArticleShare,
      url: this.address,
      shareType,
    });
  }

  override renderHeader() {
    return this.headerWith({
      rightIcon: this.address && image.icon.share,
      rightLabel: "分享",
      onPressRight: () => this.showShareSheet({}),
    });
  }
}
