import type { ReactNode } from "react";
import { global } from "@/common/global";
import { NAV_HEIGHT } from "@/common/layout";
import { screenName } from "@/common/screenName";
import { CodePush } from "@/components/CodePush/CodePush";
import { LoadingView } from "@/components/LoadingView/LoadingView";
import { ModalSelector } from "@/components/ModalSelector/ModalSelector";
import type { Selector } from "@/components/ModalSelector/Selector";
import { Share } from "@/components/Share/Share";
import type { ShareContent, SharePanel, ShareResult } from "@/components/Share/SharePanel";
import type { ShareAction } from "@/components/ShareSelector/SHARE_ACTIONS";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import { TouchableView } from "@/components/TouchableView/TouchableView";
import type { DownloadProgress } from "@/native/build/downloadBuild";
import type { SyncStatus } from "@/native/build/hotUpdate";
import { display } from "@/native/display";
import type { PickedPicture, PictureSource } from "@/native/pictures/imagePicker";
import { storage } from "@/storage/storage";
import { ActionSheet } from "./ActionSheet/ActionSheet";
import { DownloadDialog } from "./DownloadDialog/DownloadDialog";
import { ScreenData } from "./ScreenData";
import { ImOffline } from "./services/ImOffline";
import { PictureTaking, type TakeImageOptions, type TakeImageResult, type UploadBus } from "./services/PictureTaking";
import type { SharedCard } from "./services/SharedCard";
import { Sharing, type ShareSheetContent } from "./services/Sharing";
import { type ShareDetails, StartedShare } from "./services/StartedShare";
import { ViewPictures } from "./services/ViewPictures";

/**
 * Gives every screen sharing, pictures and the like, and draws the layers above its body. The objects in `services/` do the
 * work.
 */
export abstract class ScreenServices<Params, State> extends ScreenData<Params, State> {
  share: SharePanel | null = null;
  selector: Selector | null = null;
  DownloadDialog: DownloadDialog | null = null;

  /** Ref callbacks. They are fields, because React would call new functions again at every render. */
  readonly #refCallbacks = {
    actionSheet: (sheet: ActionSheet | null) => void (this.actionSheet = sheet),
    share: (panel: SharePanel | null) => void (this.share = panel),
    selector: (sheet: Selector | null) => void (this.selector = sheet),
    downloadDialog: (dialog: DownloadDialog | null) => void (this.DownloadDialog = dialog),
  };

  readonly #pictures = new PictureTaking(this);
  readonly #viewPictures = new ViewPictures(this);
  readonly #sharing = new Sharing(this, this.lifetime);
  readonly #imOffline = new ImOffline(this);

  override componentDidMount(): void {
    super.componentDidMount();
    if (this.state.showIMOfflineAlert) this.onUnmount(this.#imOffline.subscribe(this.props.navigator));
  }

  abstract bodyHeight(): number;

  // Sharing.

  /**
   * Resolves when a share has ended. If the adviser closes the panel or has already opened another screen, the promise never
   * settles.
   */
  showShare(content: ShareContent, callback?: (platform: number) => void): Promise<ShareResult> {
    return this.#sharing.showPanel(content, callback);
  }

  showShareSheet(content: ShareSheetContent, isAtEdge?: boolean): void {
    this.#sharing.showSheet(content, isAtEdge);
  }

  onShareAction(action: ShareAction): void {
    this.#sharing.choose(action);
  }

  onShareWechat(target: WechatTarget): void {
    this.#sharing.shareOnWechat(target);
  }

  /** Called when the adviser has chosen the poster in a sheet with `POSTER_ACTIONS`. */
  onSharePoster(): void {}

  /** Called when the sheet of `selector` is dismissed, and also after a choice in the share sheet. There, 取消 calls it twice. */
  onModalSelectorCancel(): void {}

  get shareData() {
    return this.#sharing.shareData;
  }

  /** Starts a share that the platform records. The returned object creates the share's link or QR code, and its record. */
  async startShare(): Promise<StartedShare> {
    const host = { showToast: (text: string) => this.isInFront && this.showToast(text) };
    const share = await this.withLoadingView(() => StartedShare.start(host));
    if (share.id) this.setBaseState({ parentId: share.id });
    return share;
  }

  /** Sends a card to WeChat and records the share, unless the adviser has left the screen. */
  shareCard(card: SharedCard, target: WechatTarget, details: ShareDetails): void {
    this.#sharing.send(card, target, details);
  }

  async getParentId(): Promise<string | undefined> {
    return (await this.startShare()).id;
  }

  // Pictures.

  /** Saves a view to the album as a picture, and shows whether that has worked. Take the view from a `PictureCopy`. */
  savePicture(view: HTMLElement | null): Promise<boolean> {
    return this.#viewPictures.save(view);
  }

  /** Sends a view to WeChat as a picture. Returns whether there was a picture to send. */
  sharePicture(view: HTMLElement | null, target: WechatTarget): Promise<boolean> {
    return this.#viewPictures.share(view, target);
  }

  /** If the adviser cancels, the promise never settles, so the code after `await` doesn't run. */
  takeImage<Reply>(options: TakeImageOptions & { bus: UploadBus<Reply> & { api: object } }): Promise<Reply>;
  takeImage(options: TakeImageOptions): Promise<TakeImageResult>;
  takeImage(options: TakeImageOptions): Promise<unknown> {
    return this.#pictures.take(options);
  }

  /** Returns uncropped pictures, or none if the adviser cancels. They can be shown and uploaded until the screen closes. */
  takePictures(from: PictureSource, maxCount?: number): Promise<PickedPicture[]> {
    return this.#pictures.takeSeveral(from, maxCount);
  }

  _showImagePicker(from?: PictureSource): Promise<PickedPicture[]> {
    return this.#pictures.pick(from);
  }

  wrapperUploadImage<Reply>(uri: string, name: string, bus: UploadBus<Reply>): Promise<Reply | TakeImageResult> {
    return this.#pictures.uploadTo(bus, { uri, name });
  }

  // Instant messages.

  onShowIMConversationList(): void {
    this.pushModal(screenName.IM_CONVERSATION_LIST);
  }

  forceImOffline(): void {
    this.#imOffline.showAlert();
  }

  /** Returns to the root, even if other screens cover this one. The adviser stays signed in to the app. */
  logoutIm(): void {
    this.leaveToRoot();
  }

  reLoginIm(): Promise<void> {
    return this.#imOffline.signInAgain();
  }

  renderIMFloatWindow(): ReactNode {
    return (
      <TouchableView
        windowTop={NAV_HEIGHT}
        windowBottom={NAV_HEIGHT + this.bodyHeight()}
        windowWidth={display.width}
        onPress={() => this.onShowIMConversationList()}
      />
    );
  }

  // New builds and the privacy policy.

  codePushStatusDidChange(status: SyncStatus): void {
    if (status === "downloading package") this.showDownloadDialog();
    if (status === "update ignored" || status === "unknown error") this.dismissDownloadDialog();
  }

  codePushDownloadDidProgress(progress: DownloadProgress): void {
    this.DownloadDialog?.showProgress(progress);
  }

  showDownloadDialog(): void {
    this.DownloadDialog?.show();
  }

  dismissDownloadDialog(): void {
    this.DownloadDialog?.hide();
  }

  async showPrivacyPolicy(): Promise<void> {
    const isAccepted = await storage.get<boolean>(global.USER_PRIVACY_POLICY);
    if (!isAccepted) this.showModal(screenName.USER_PRIVACY_POLICY, { store: this.props.store });
  }

  /** The layers above the body, the lowest first. Toasts and alerts show above all of them. */
  protected renderOverlays(): ReactNode {
    const { codePushEnabled, showIMFloat } = this.state;
    return (
      <>
        <LoadingView ref={this.handleLoadingViewLoad} />
        <ActionSheet ref={this.#refCallbacks.actionSheet} />
        <Share ref={this.#refCallbacks.share} />
        {codePushEnabled && (
          <>
            <CodePush
              codePushStatusDidChange={(status) => this.codePushStatusDidChange(status)}
              codePushDownloadDidProgress={(progress) => this.codePushDownloadDidProgress(progress)}
            />
            <DownloadDialog ref={this.#refCallbacks.downloadDialog} />
          </>
        )}
        <ModalSelector
          ref={this.#refCallbacks.selector}
          maskOpacity={0.5}
          backgroundColor="transparent"
          onCancel={() => this.onModalSelectorCancel()}
        />
        {showIMFloat && global.appUserConfig.showIm && this.renderIMFloatWindow()}
      </>
    );
  }
}
