import { createRef } from "react";
import { paperPage } from "@/cards/feed/sharing/paperPage";
import { image } from "@/common";
import type { User } from "@/common/User";
import { ShareTarget } from "@/components/ShareSelector/ShareTarget";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import { appState } from "@/native/appState";
import { display } from "@/native/display";
import type { ApiResult } from "@/net/call";
import { fetchPicture } from "@/net/fetchPicture";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { CurrentCode, type SharedCode } from "@/screen/services/CurrentCode";
import type { ShareDetails, StartedShare } from "@/screen/services/StartedShare";
import { PictureCopy, Screen } from "@/uiKit";
import type { HeadlinePosterData } from "./HeadlinePosterData";
import { PaperPoster } from "./PaperPoster";
import { PicturePoster } from "./PicturePoster";
import styles from "./SharePoster.module.css";

export interface SharePosterParams {
  data: HeadlinePosterData;
  /** Called after the picture was passed to WeChat. */
  shareSuccess?: (by: { userName: string }) => void;
}

interface State {
  /** The scannable code on the shared picture. It doesn't change while the picture is made, even if a new code loads. */
  codeOnPicture?: SharedCode;
}

const BACKGROUND = "#f8f8f8";

/** The space to the left and right of the poster together, in pixels. */
const MARGINS = 86;

/** Shares a block of the paper, or a picture from the moments, as a poster in WeChat. */
export class SharePoster extends Screen<SharePosterParams, State> {
  static override navigatorStyle = { statusBarColor: BACKGROUND, statusBarTextColorScheme: "dark" } as const;
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #code = new CurrentCode(this, (share) => posterCode(this.props.data, share, this.signedIn.user));
  readonly #copy = createRef<HTMLDivElement>();

  override componentDidMount(): void {
    super.componentDidMount();
    this.#code.load();
    const { data } = this.props;
    if (data.posterType) this.requiredQuery(() => fetchPicture(data.item.avatar, "图片加载失败"));
    // Loads a new code when the adviser returns from WeChat, because sharing the poster again is a new share.
    this.onUnmount(appState.onChange((state) => state === "active" && this.#code.renew()));
  }

  readonly #share = this.oneAtATime(async (target: WechatTarget) => {
    await this.#code.ensureFresh();
    const { current: code, share } = this.#code;
    await new Promise<void>((drawn) => this.setState({ codeOnPicture: code }, drawn));
    if (!(await this.sharePicture(this.#copy.current, target))) return;
    const { data, shareSuccess } = this.props;
    void share.record(target, posterRecord(data));
    shareSuccess?.({ userName: this.signedIn.user.name });
  });

  #poster(code: SharedCode | undefined) {
    const { data } = this.props;
    const poster = { width: display.width - MARGINS, user: this.signedIn.user, code: code?.picture };
    return data.posterType ? <PicturePoster picture={data.item.avatar} {...poster} /> : <PaperPoster {...data} {...poster} />;
  }

  override renderHeader() {
    return this.headerWith({ style: { backgroundColor: BACKGROUND }, leftIcon: image.icon.close, leftLabel: "关闭" });
  }

  override renderBody() {
    return (
      <div className={styles.page} style={{ backgroundColor: BACKGROUND }}>
        <div className={styles.preview}>
          <div className={styles.frame}>{this.#poster(this.#code.current)}</div>
        </div>
        <div className={styles.targets}>
          <ShareTarget name="微信好友" icon={image.share.friend} onPress={() => void this.#share("微信好友")} />
          <ShareTarget name="朋友圈" icon={image.share.network} onPress={() => void this.#share("朋友圈")} />
        </div>
        <PictureCopy ref={this.#copy}>{this.#poster(this.state.codeOnPicture)}</PictureCopy>
      </div>
    );
  }
}

/**
 * Returns the scannable code for the poster. It opens the whole paper if the poster shows a block of the paper, and the
 * adviser's page if it shows a picture from the moments.
 */
async function posterCode(data: HeadlinePosterData, share: StartedShare, user: User): Promise<ApiResult<string>> {
  if (data.posterType) return share.adviserCode(user);
  return share.linkCode(...paperPage(data.headlineOrigin, user));
}

/** Returns the details that the platform records with the share. */
const posterRecord = (data: HeadlinePosterData): ShareDetails =>
  data.posterType
    ? { "respondent.realm": "CONTENT", "respondent.entityId": data.itemId, title: "", "association.realm": "PICTURE" }
    : { "respondent.realm": "HEADLINE", "respondent.entityId": data.headlineOrigin.id, title: data.headlineOrigin.title };
