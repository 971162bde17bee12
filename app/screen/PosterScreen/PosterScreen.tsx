import { createRef, type CSSProperties, type ReactNode } from "react";
import { image } from "@/common/image";
import { screenName } from "@/common/screenName";
import type { User } from "@/common/User";
import { PictureCopy } from "@/components/PictureCopy/PictureCopy";
import { PosterActions } from "@/components/PosterActions/PosterActions";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import { display } from "@/native/display";
import { captureView } from "@/native/pictures/captureView";
import type { ApiResult } from "@/net/call";
import { fetchPicture } from "@/net/fetchPicture";
import { Screen } from "../Screen";
import { CurrentCode } from "../services/CurrentCode";
import type { ShareDetails, StartedShare } from "../services/StartedShare";
import styles from "./PosterScreen.module.css";

/** What a poster gets beside its content. */
export interface PosterParts {
  /** The code's picture. Until it has come, the words that invite to scan it are hidden. */
  code?: string;
  /** Missing on the copy that is saved and sent: that stands in its full height. */
  onPress?: () => void;
}

/** On both sides of the poster together. */
const MARGINS = 64;

/** A poster with a code, to be saved, sent or looked at closely. */
export abstract class PosterScreen<Params> extends Screen<Params> {
  static override navigatorStyle = { statusBarColor: "#fff", statusBarTextColorScheme: "dark" } as const;
  static override readonly frame = { scrollEnabled: false };

  readonly #code = new CurrentCode(this, (share) => this.makeCode(share, this.signedIn.user));
  readonly #copy = createRef<HTMLDivElement>();

  protected abstract makeCode(share: StartedShare, user: User): Promise<ApiResult<string>>;
  /** What the share's record says of it. */
  protected abstract readonly shared: ShareDetails;
  /** The address of a picture without which there is no poster. */
  protected abstract readonly picture: string | undefined;
  protected abstract renderPoster(parts: PosterParts): ReactNode;

  override componentDidMount(): void {
    super.componentDidMount();
    this.#code.begin();
    const { picture } = this;
    if (picture) this.requiredQuery(() => fetchPicture(picture, "海报加载失败"));
  }

  /** One thing at a time: while a picture is made, its code stays. */
  readonly #alone = this.oneAtATime((work: () => Promise<unknown>) => work());

  /** Every share has a code of its own. It comes before the choice: phones take a share only shortly after a tap. */
  readonly #offerShare = async (): Promise<void> => {
    await this.#code.refresh();
    this.showShareSheet({});
  };

  override onShareWechat(target: WechatTarget): void {
    void this.#alone(async () => {
      const { share } = this.#code;
      if (await this.sharePicture(this.#copy.current, target)) void share.record(target, this.shared);
    });
  }

  readonly #save = async (): Promise<void> => {
    await this.#code.settled;
    await this.savePicture(this.#copy.current);
  };

  readonly #enlarge = async (): Promise<void> => {
    await this.#code.settled;
    const { data: picture } = await this.askServer(pictureOf, this.#copy.current!);
    if (picture && this.isInFront) this.showModal(screenName.GALLERY, { images: [picture], index: 0 });
  };

  override renderHeader() {
    return this.headerWith({ style: { backgroundColor: "#fff" }, leftIcon: image.icon.close, leftLabel: "关闭" });
  }

  override renderBody() {
    const code = this.#code.current?.picture;
    const width = { "--poster-width": `${display.width - MARGINS}px` } as CSSProperties;
    return (
      <div className={styles.page} style={width}>
        <div className={styles.poster}>{this.renderPoster({ code, onPress: () => void this.#alone(this.#enlarge) })}</div>
        <PosterActions onShare={() => void this.#alone(this.#offerShare)} onSave={() => void this.#alone(this.#save)} />
        <PictureCopy ref={this.#copy}>{this.renderPoster({ code })}</PictureCopy>
      </div>
    );
  }
}

const pictureOf = (view: HTMLElement): Promise<ApiResult<string>> =>
  captureView(view).then(
    (data) => ({ success: true, data }),
    () => ({ success: false, msg: "截图失败" }),
  );
