import { createRef, type MouseEvent } from "react";
import { image, screenName, screenUtil } from "@/common";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import { display } from "@/native/display";
import type { Cropping } from "@/native/pictures/Cropping";
import { imagePicker, type PictureSource } from "@/native/pictures/imagePicker";
import type { NavigatorEvent } from "@/navigation/Navigator";
import { fetchPicture } from "@/net/fetchPicture";
import type { Poster } from "@/net/records/Poster";
import { photoSourceSheet } from "@/screen/ActionSheet/pictureSheets";
import { CurrentCode } from "@/screen/services/CurrentCode";
import { finishShareTask } from "@/storage/shareTasks";
import { PictureCopy, Screen } from "@/uiKit";
import { openPhoto } from "./openPhoto";
import { PictureActions, type PictureAction } from "./PictureActions";
import { PicturePlace } from "./PicturePlace";
import { PosterSheet, sheetSize } from "./PosterSheet";
import { ShareTargets } from "./ShareTargets";
import styles from "./PosterMaker.module.css";

export interface PosterMakerParams {
  /** If it is missing, the adviser adds a photo of their own. */
  data?: Poster;
  /** True if the adviser came from the insurance helper. Sharing a poster then completes one of its tasks. */
  isInsuranceEntry?: boolean;
}

interface State {
  /** The adviser's own photo. */
  photo?: Cropping;
  /** The address of the cropped photo. */
  croppedPhoto?: string;
  showCard: boolean;
  showShare: boolean;
}

const { posterDownload, posterShare, posterEdit, posterCloseCard, posterOpenCard } = image.leads;

/** The part of the page's height that the buttons and the margins take, in pixels. */
const HEIGHT_AROUND_SHEET = 126;

/** Saves or shares a picture with the adviser's card below it. */
export class PosterMaker extends Screen<PosterMakerParams, State> {
  readonly #code = new CurrentCode(this, (share) => share.adviserCode(this.signedIn.user));
  readonly #copy = createRef<HTMLDivElement>();

  constructor(props: PosterMaker["props"]) {
    super(props);
    this.state = { ...this.state, showCard: true, showShare: false };
    this.inital({ title: props.data ? "分享海报" : "制作海报", scrollEnabled: false });
  }

  override componentDidMount(): void {
    super.componentDidMount();
    if (this.#hasCode) this.#code.load();
    const { data } = this.props;
    if (data) this.requiredQuery(() => fetchPicture(data.uri, "海报加载失败"));
  }

  /** While the share panel is open, the back key closes only the panel. */
  override onNavigatorEvent(event: NavigatorEvent): void {
    if (event.id === "backPress" && this.state.showShare) this.#closeShare();
    else super.onNavigatorEvent(event);
  }

  /** True if the poster has a scannable code. Advisers whose record has no `independent` get none. */
  get #hasCode(): boolean {
    return this.signedIn.user.independent != null;
  }

  /** The address of the poster's picture. Missing until the adviser's own photo has been cropped. */
  get #picture(): string | undefined {
    return this.props.data?.uri ?? this.state.croppedPhoto;
  }

  // Choosing and cropping a photo.

  async #takePhoto(from: PictureSource): Promise<void> {
    const file = await imagePicker.choose(from);
    const { data: photo } = file ? await this.callServer(openPhoto, file) : {};
    if (!photo) return;
    this.onUnmount(() => photo.revoke());
    this.setState({ photo });
  }

  readonly #finishCropping = this.oneAtATime(async () => {
    try {
      const croppedPhoto = URL.createObjectURL(await this.state.photo!.cut({ quality: 90 }));
      this.onUnmount(() => URL.revokeObjectURL(croppedPhoto));
      this.setState({ croppedPhoto });
    } catch (error) {
      this.showToast(error instanceof Error ? error.message : "");
    }
  });

  // Saving and sharing.

  /** Runs one at a time, so that the code doesn't change while the picture is made. */
  readonly #saveOrShare = this.oneAtATime(async (target?: WechatTarget) => {
    if (!target) await this.#code.settled;
    if (this.#hasCode && (target || !this.#code.current)) await this.#code.ensureFresh();
    const { share } = this.#code;
    const view = this.#copy.current;
    const isDone = await (target ? this.sharePicture(view, target) : this.savePicture(view));
    if (!isDone) return;
    const { data } = this.props;
    if (data) void share.record(target ?? "DOWNLOAD", { "respondent.realm": "POSTER", "respondent.entityId": data.id });
    // The platform doesn't have the adviser's own photos, so it can't record them. The next share needs a new code all the same.
    else share.isSent = true;
  });

  readonly #share = (target: WechatTarget): void => {
    // Completes the insurance helper's task at the press, because WeChat doesn't report whether the poster was sent.
    if (this.props.isInsuranceEntry) void finishShareTask("poster");
    void this.#saveOrShare(target);
  };

  // Rendering.

  override renderHeader() {
    const isCropping = this.state.photo && !this.#picture;
    return this.headerWith(isCropping ? { rightTitle: "完成", onPressRight: this.#finishCropping } : {});
  }

  #actions(): PictureAction[] {
    const { photo, showCard } = this.state;
    const picture = this.#picture;
    const whenMade = (press: () => void) => (picture ? press : undefined);
    const whenChosen = (press: () => void) => ((picture ?? photo) ? press : undefined);
    return [
      { name: "下载", icon: posterDownload, onPress: whenMade(() => void this.#saveOrShare()) },
      { name: "分享", icon: posterShare, onPress: whenMade(() => this.setState({ showShare: true })) },
      { name: "修改", icon: posterEdit, onPress: whenChosen(() => this.pushModal(screenName.STUDIO_SHARE_EDIT, { source: "Card" })) },
      {
        name: showCard ? "隐藏名片" : "显示名片",
        icon: showCard ? posterCloseCard : posterOpenCard,
        onPress: whenChosen(() => this.setState({ showCard: !showCard })),
      },
    ];
  }

  override renderBody() {
    const { photo, showCard, showShare } = this.state;
    const picture = this.#picture;
    const card = (picture ?? photo) && showCard ? { adviser: this.signedIn.user, code: this.#code.current } : undefined;
    const unit = Math.min(display.width / screenUtil.uiWidth, (this.bodyHeight() - HEIGHT_AROUND_SHEET) / sheetSize.height);
    return (
      <>
        <div className={styles.page} data-raised={showShare || undefined}>
          <div className={styles.poster} onClickCapture={showShare ? this.#closeShareOnly : undefined}>
            <div className={styles.sheet} style={{ height: unit * sheetSize.height }}>
              <PosterSheet unit={unit} card={card}>
                <PicturePlace
                  picture={picture}
                  photo={photo}
                  onAdd={() => this.showActionSheet(photoSourceSheet((from) => void this.#takePhoto(from)))}
                  onEnlarge={() => this.showModal(screenName.GALLERY, { images: [photo?.uri ?? picture!], index: 0 })}
                />
              </PosterSheet>
            </div>
            <PictureActions actions={this.#actions()} />
          </div>
          <ShareTargets isOpen={showShare} onPress={this.#share} />
        </div>
        {picture && (
          <PictureCopy ref={this.#copy}>
            <PosterSheet unit={display.width / sheetSize.width} card={card}>
              <img src={picture} alt="海报" />
            </PosterSheet>
          </PictureCopy>
        )}
      </>
    );
  }

  readonly #closeShare = (): void => this.setState({ showShare: false });

  /** While the share panel is open, a tap elsewhere closes the panel and presses no button. */
  readonly #closeShareOnly = (event: MouseEvent): void => {
    event.stopPropagation();
    this.#closeShare();
  };
}
