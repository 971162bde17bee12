import { LiveShowDetail } from "@/cards/cardLibrary";
import { liveShowCard } from "@/cards/sharing/liveShowCard";
import { api, enumType, screenName } from "@/common";
import { asWebAddress } from "@/common/asWebAddress";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import type { ApiResult } from "@/net/call";
import { Query } from "@/net/Query";
import type { Id } from "@/net/records/Id";
import type { LiveShow as LiveShowRecord } from "@/net/records/LiveShow";
import { withFallbackMessage } from "@/net/withMessage";
import { POSTER_ACTIONS, Screen } from "@/uiKit";
import { shareDetails } from "./shareDetails";

export interface LiveShowParams {
  id?: Id;
  /** True if `id` is the marketing centre's id of the show. */
  center?: boolean;
}

/** The description of a live show. The adviser can watch and share it from here. */
export class LiveShow extends Screen<LiveShowParams> {
  readonly #show = new Query(() => this.#load(this.props.id!));
  readonly #attachments = new Query(() => withFallbackMessage(api.liveShowDetailAttachment, "附件加载失败")({ contentId: this.props.id! }));

  override componentDidMount(): void {
    super.componentDidMount();
    const { id } = this.props;
    if (id === undefined) return this.showToast("直播id为空");
    void api.liveShowViewRecordAdd({ kroContentId: id, advisorId: this.signedIn.user.id });
    this.queries.require(this.#show);
    this.observe(this.#attachments);
    this.onUnmount(this.#show.subscribe(() => this.#closeIfWithdrawn()));
  }

  /** Keeps the show on the screen if it is withdrawn while the adviser is reading about it. */
  async #load(id: Id): Promise<ApiResult<LiveShowRecord>> {
    const send = this.props.center ? api.liveContentShareGet : api.liveShowDetail;
    const { data: show, ...reply } = await withFallbackMessage(send, "直播详情加载失败")({ id });
    const { data: shown } = this.#show;
    if (shown && show && !isReleased(show)) return { success: true, data: shown };
    return { ...reply, data: show && { ...show, url: show.url ?? show.picture } };
  }

  #closeIfWithdrawn(): void {
    const { data: show } = this.#show;
    if (show && !isReleased(show)) this.showToast("内容已失效", () => this.back());
  }

  readonly #openLiveShow = (): void => {
    const { title, liveUrl } = this.#show.data!;
    const uri = asWebAddress(liveUrl);
    if (uri) this.showModal(screenName.H5SCREEN, { title, source: { uri } });
  };

  readonly #share = this.oneAtATime(async (target: WechatTarget) => {
    const show = this.#show.data!;
    const { user } = this.signedIn;
    const share = await this.startShare();
    this.shareCard(liveShowCard(show, { user, share, isFromCenter: this.props.center }), target, shareDetails(show));
  });

  override onShareWechat(target: WechatTarget): void {
    void this.#share(target);
  }

  override onSharePoster(): void {
    this.showModal(screenName.LIVE_SHOW_DETAIL_SHARE_POSTER, { data: this.#show.data!, center: this.props.center });
  }

  override renderHeader() {
    if (this.#show.data?.shareStatus !== 1) return this.header;
    return this.headerWith({ rightTitle: "分享", onPressRight: () => this.showShareSheet({ shareActions: POSTER_ACTIONS }) });
  }

  override renderBody() {
    const { data: show } = this.#show;
    if (!show || !isReleased(show)) return null;
    return (
      <LiveShowDetail
        data={{ ...show, attachments: this.#attachments.data }}
        openLiveShow={this.#openLiveShow}
        openPdf={(title, uri) => this.pushModal(screenName.COMPONENTS_PDF, { title, uri })}
      />
    );
  }
}

const isReleased = ({ releaseStatus }: LiveShowRecord) => releaseStatus === enumType.LiveShowReleaseStatus.Release;
