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
import type { ScreenOptions } from "../ScreenOptions";
import { CurrentCode } from "../services/CurrentCode";
import type { ShareDetails, StartedShare } from "../services/StartedShare";
import styles from "./PosterScreen.module.css";

/** The parts of a poster that don't depend on its content. */
export interface PosterParts {
  /** The picture of the QR or mini-program code. While it is missing, the text that asks people to scan it is hidden. */
  code?: string;
  /** Enlarges the poster. Missing for the copy that is saved and shared, which must be drawn in its full height. */
  onPress?: () => void;
}

/** The total width of the margins on both sides of the poster. */
const MARGINS = 64;

/** A poster with a QR or mini-program code. The adviser can save, share and enlarge the poster. */
export abstract class PosterScreen<Params> extends Screen<Params> {
  static override navigatorStyle = { statusBarColor: "#fff", statusBarTextColorScheme: "dark" } as const;
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #code = new CurrentCode(this, (share) => this.makeCode(share, this.signedIn.user));
  readonly #copy = createRef<HTMLDivElement>();

  protected abstract makeCode(share: StartedShare, user: User): Promise<ApiResult<string>>;
  /** The details that are recorded when the poster is shared. */
  protected abstract readonly shareDetails: ShareDetails;
  /** The address of the poster's own picture. If it can't be loaded, an error shows instead of the poster. */
  protected abstract readonly picture: string | undefined;
  protected abstract renderPoster(parts: PosterParts): ReactNode;

  override componentDidMount(): void {
    super.componentDidMount();
    this.#code.load();
    const { picture } = this;
    if (picture) this.requiredQuery(() => fetchPicture(picture, "海报加载失败"));
  }

  /** Runs one action at a time and ignores other presses. The code must not change while a picture of the poster is made. */
  readonly #runExclusively = this.oneAtATime((work: () => Promise<unknown>) => work());

  /** Every share needs a new code. It is loaded before the sheet opens, because phones only allow sharing shortly after a tap. */
  readonly #offerShare = async (): Promise<void> => {
    await this.#code.ensureFresh();
    this.showShareSheet({});
  };

  override onShareWechat(target: WechatTarget): void {
    void this.#runExclusively(async () => {
      const { share } = this.#code;
      if (await this.sharePicture(this.#copy.current, target)) void share.record(target, this.shareDetails);
    });
  }

  readonly #save = async (): Promise<void> => {
    await this.#code.settled;
    await this.savePicture(this.#copy.current);
  };

  readonly #enlarge = async (): Promise<void> => {
    await this.#code.settled;
    const { data: picture } = await this.callServer(pictureOf, this.#copy.current!);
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
        <div className={styles.poster}>{this.renderPoster({ code, onPress: () => void this.#runExclusively(this.#enlarge) })}</div>
        <PosterActions onShare={() => void this.#runExclusively(this.#offerShare)} onSave={() => void this.#runExclusively(this.#save)} />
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
