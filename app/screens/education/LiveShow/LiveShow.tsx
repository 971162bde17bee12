import { LiveShowDetail } from "@/cards/cardLibrary";
import { liveShowCard } from "@/cards/sharing/liveShowCard";
import { api, enumType, listOf, screenName } from "@/common";
import { webAddress } from "@/common/webAddress";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import type { ApiResult } from "@/net/call";
import type { Id } from "@/net/records/Id";
import type { LiveShow as LiveShowRecord } from "@/net/records/LiveShow";
import { POSTER_ACTIONS, Screen } from "@/uiKit";
import { shareDetails } from "./shareDetails";

export interface LiveShowParams {
  id?: Id;
  /** The id is the marketing centre's. */
  center?: boolean;
}

interface State {
  show?: LiveShowRecord;
  attachments?: LiveShowRecord["attachments"];
}

/** What a live show is about. From here it is watched and passed on. */
export class LiveShow extends Screen<LiveShowParams, State> {
  override async componentDidMount(): Promise<void> {
    super.componentDidMount();
    const { id } = this.props;
    if (id === undefined) return this.showToast("直播id为空");
    void api.liveShowViewRecordAdd({ kroContentId: id, advisorId: this.signedIn.user.id });
    this.untilHad(() => this.#loadDocuments(id));
    const { data: show } = await this.untilLoaded(this.#load, id);
    if (show.releaseStatus === enumType.LiveShowReleaseStatus.Release) this.setState({ show });
    else this.showToast("内容已失效", () => this.back());
  }

  readonly #load = async (id: Id): Promise<ApiResult<LiveShowRecord>> => {
    const ask = this.props.center ? api.liveContentShareGet : api.liveShowDetail;
    const { data: show, success, msg } = await ask({ id });
    if (!show) return { success, msg: msg || "直播详情加载失败" };
    return { success, data: { ...show, url: show.url ?? show.picture } };
  };

  /** They stand below all else, which doesn't wait for them. */
  async #loadDocuments(contentId: Id): Promise<boolean> {
    const { success, data, msg } = await api.liveShowDetailAttachment({ contentId });
    if (success) this.setState({ attachments: listOf(data) });
    else this.showToast(msg || "附件加载失败");
    return success;
  }

  readonly #watch = (): void => {
    const { title, liveUrl } = this.state.show!;
    const uri = webAddress(liveUrl);
    if (uri) this.showModal(screenName.H5SCREEN, { title, source: { uri } });
  };

  readonly #share = this.oneAtATime(async (target: WechatTarget) => {
    const { show } = this.state;
    const { user } = this.signedIn;
    const share = await this.startShare();
    this.shareCard(liveShowCard(show!, { user, share, isFromCenter: this.props.center }), target, shareDetails(show!));
  });

  override onShareWechat(target: WechatTarget): void {
    void this.#share(target);
  }

  override onSharePoster(): void {
    this.showModal(screenName.LIVE_SHOW_DETAIL_SHARE_POSTER, { data: this.state.show!, center: this.props.center });
  }

  override renderHeader() {
    if (this.state.show?.shareStatus !== 1) return this.header;
    return this.headerWith({ rightTitle: "分享", onPressRight: () => this.showShareSheet({ shareActions: POSTER_ACTIONS }) });
  }

  override renderBody() {
    const { show, attachments } = this.state;
    if (!show) return null;
    return (
      <LiveShowDetail
        data={{ ...show, attachments }}
        openLiveShow={this.#watch}
        openPdf={(title, uri) => this.pushModal(screenName.COMPONENTS_PDF, { title, uri })}
      />
    );
  }
}
