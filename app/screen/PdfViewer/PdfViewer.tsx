import { buildConfig } from "@/common/buildConfig";
import { shareLink } from "@/components/Share/shareLink";
import type { ShareContent } from "@/components/Share/SharePanel";
import { FRIEND_ACTIONS } from "@/components/ShareSelector/SHARE_ACTIONS";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import { api } from "@/net/api";
import { Screen } from "../Screen";
import { PdfPages } from "./PdfPages";

export interface PdfViewerParams {
  uri: string;
  title?: string;
  showWatermark?: boolean;
  /** Shows a share button in the title bar. */
  showShare?: boolean;
  /** Shared instead of a watermarked copy of the file. */
  shareData?: Pick<ShareContent, "text" | "img" | "url" | "title">;
}

/** Shows a PDF file on the whole screen. */
export class PdfViewer extends Screen<PdfViewerParams> {
  constructor(props: PdfViewer["props"]) {
    super(props);
    this.inital({ scrollEnabled: false, showWatermark: props.showWatermark });
  }

  override async onShareWechat(shareType: WechatTarget): Promise<void> {
    const { shareData } = this.props;
    if (shareData) shareLink({ ...shareData, shareType });
    else await this.#shareCopy(shareType);
  }

  readonly #shareCopy = this.oneAtATime(async (shareType: WechatTarget) => {
    const { uri, title } = this.props;
    const { success, data, msg } = await this.withLoadingView(() => api.pdfWaterMark({ urls: [uri] }));
    const url = data?.[uri];
    if (!this.isInFront) return;
    if (!success || !url) this.showToast(msg || "分享失败，请稍后再试");
    else shareLink({ text: "", img: buildConfig.pictures.attachmentShare, url, title, shareType });
  });

  override renderHeader() {
    const { showShare } = this.props;
    return this.headerWith({
      rightTitle: showShare ? "分享" : undefined,
      onPressRight: () => this.showShareSheet({ shareActions: FRIEND_ACTIONS }),
    });
  }

  override renderBody() {
    return <PdfPages uri={this.props.uri} onFail={() => this.#fail()} />;
  }

  /** Shows an error with 点击重试. The retry function is empty, because the press mounts `PdfPages` again, which loads the file. */
  #fail(): void {
    this.showErrorPage("加载文件失败", () => {});
  }
}
