import type { CSSProperties, ReactNode } from "react";
import { failureText } from "@/common/failureText";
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
import { alert, type AlertButton } from "@/native/dialogs/alert";
import { display } from "@/native/display";
import type { PickedPicture, PictureSource } from "@/native/pictures/imagePicker";
import type { CallName } from "@/net/catalogue";
import type { AnyReply } from "@/net/normalizeReply";
import { pendingSaves } from "@/net/pendingSaves";
import { type DataOf, Query } from "@/net/Query";
import { storage } from "@/storage/storage";
import { ActionSheet, type ActionSheetContent } from "./ActionSheet/ActionSheet";
import { DownloadDialog } from "./DownloadDialog/DownloadDialog";
import { ScreenNavigation } from "./ScreenNavigation";
import type { ScreenState } from "./ScreenOptions";
import { HotUpdate } from "./services/HotUpdate";
import { ImOffline } from "./services/ImOffline";
import { Loading } from "./services/Loading";
import { PictureTaking, type TakeImageOptions, type TakeImageResult, type UploadBus } from "./services/PictureTaking";
import { Queries } from "./services/Queries";
import { ServerCalls } from "./services/ServerCalls";
import type { SharedCard } from "./services/SharedCard";
import { Sharing, type ShareSheetContent } from "./services/Sharing";
import { type ShareDetails, StartedShare } from "./services/StartedShare";
import { Toasts } from "./services/Toasts";
import { ViewPictures } from "./services/ViewPictures";
import { submitOnce, oneAtATime } from "./submitOnce";

/**
 * Gives every screen queries, toasts, alerts, sharing and the like, and draws the layers above its body. The objects in
 * `services/` do the work.
 */
export abstract class ScreenServices<Params, State> extends ScreenNavigation<Params, State> {
  readonly toast = new Toasts(this, this.lifetime);
  loadingView: LoadingView | null = null;
  actionSheet: ActionSheet | null = null;
  share: SharePanel | null = null;
  selector: Selector | null = null;
  DownloadDialog: DownloadDialog | null = null;

  /** Ref callbacks. They are fields, because React would call new functions again at every render. */
  readonly handleLoadingViewLoad = (view: LoadingView | null): void => this.#loading.attach(view);
  readonly #refCallbacks = {
    actionSheet: (sheet: ActionSheet | null) => void (this.actionSheet = sheet),
    share: (panel: SharePanel | null) => void (this.share = panel),
    selector: (sheet: Selector | null) => void (this.selector = sheet),
    downloadDialog: (dialog: DownloadDialog | null) => void (this.DownloadDialog = dialog),
  };

  readonly #loading = new Loading(this);
  readonly #serverCalls = new ServerCalls(this, this.lifetime);
  protected readonly queries = new Queries(this, this.lifetime);
  readonly #pictures = new PictureTaking(this);
  readonly #viewPictures = new ViewPictures(this);
  readonly #sharing = new Sharing(this, this.lifetime);
  readonly #imOffline = new ImOffline(this);
  readonly #hotUpdate = new HotUpdate(this);
  /** The number of calls of `currentData`. */
  #formRequests = 0;

  override componentDidMount(): void {
    super.componentDidMount();
    this.queries.start();
    if (this.state.showIMOfflineAlert) this.onUnmount(this.#imOffline.subscribe(this.props.navigator));
  }

  /** `setState` for the fields that every screen has; those that a screen adds are not known here. */
  protected setBaseState(fields: Partial<ScreenState>, done?: () => void): void {
    this.setState(fields as Pick<ScreenState & State, keyof ScreenState>, done);
  }

  abstract bodyHeight(): number;

  // Messages.

  /** Calls `onClosed` after the toast's duration, unless the screen has closed by then. */
  showToast(text?: string, onClosed?: () => void): void {
    this.toast.show(text, undefined, onClosed);
  }

  /** Closes the screen at once. The toast stays on the screen beneath. */
  backWithToast(text?: string): void {
    this.showToast(text);
    this.back();
  }

  /** The style applies to all later toasts of the screen, too. */
  showToastWithProps(text: string, { textStyle }: { textStyle?: CSSProperties }): void {
    this.setBaseState({ textStyle }, () => this.showToast(text));
  }

  /** With `hasChoice` there are two buttons, and 确定 calls `onConfirm`. Otherwise `onConfirm` is never called. */
  showAlert(title: string, onConfirm?: () => void, hasChoice = false): void {
    const choices: AlertButton[] = [
      { text: "取消", style: "cancel" },
      { text: "确定", onPress: onConfirm },
    ];
    this.#alert(title, hasChoice ? choices : undefined);
  }

  showAlertOnlyOK(title: string, button = "确定"): void {
    this.#alert(title, [{ text: button }]);
  }

  /** Asks before an action that can't be undone. Returns whether the adviser agrees. */
  confirm(question: string): Promise<boolean> {
    return new Promise((resolve) => {
      const choices: AlertButton[] = [
        { text: "取消", style: "cancel", onPress: () => resolve(false) },
        { text: "确定", onPress: () => resolve(true) },
      ];
      this.#alert(question, choices);
    });
  }

  /** The alert closes with the screen. It doesn't show after a sign-out, because the next adviser must not see it. */
  #alert(title: string, buttons?: AlertButton[]): void {
    const { navigator } = this.props;
    if (!navigator?.isRootReplaced()) this.onUnmount(alert(failureText(title), "", buttons, { isAboveLock: navigator?.isInFront() }));
  }

  /** Shows a sheet with a button for each choice, `{ title, choices: [{ name: "拍照", onPress }] }`, and one that only closes it. */
  showActionSheet(content: ActionSheetContent): void {
    this.actionSheet?.show(content);
  }

  showLoading(timeout?: number, onTimeout?: () => void): void {
    this.#loading.show(timeout, onTimeout);
  }

  hideLoading(): void {
    this.#loading.hide();
  }

  // Saves and other actions.

  /** Runs one save at a time, and none after a success. `save` returns whether it has succeeded. */
  submitOnce<Args extends unknown[]>(save: (...args: Args) => Promise<boolean>): (...args: Args) => Promise<void> {
    return submitOnce((...args: Args) => this.#withLockedBody(() => save(...args)));
  }

  /** Asks the question, and runs the save if the adviser confirms. Ignores further presses meanwhile, and after a success. */
  confirmAndSubmit<Args extends unknown[]>(
    question: string | ((...args: Args) => string),
    save: (...args: Args) => Promise<boolean>,
  ): (...args: Args) => Promise<void> {
    const questionFor = typeof question === "string" ? () => question : question;
    return submitOnce(async (...args: Args) => (await this.confirm(questionFor(...args))) && this.#withLockedBody(() => save(...args)));
  }

  /** Locks the body, as a change that is made before the reply would be lost. After a success it stays locked until the screen closes. */
  async #withLockedBody(work: () => Promise<boolean>): Promise<boolean> {
    this.setBaseState({ isSaving: true });
    let isDone = false;
    try {
      isDone = await work();
      return isDone;
    } finally {
      this.setBaseState({ isSaving: isDone });
      if (isDone) this.#closeWhenUncovered();
    }
  }

  /** Closes the screen later if another one covers it after the save, such as a chat that a notification has opened. */
  #closeWhenUncovered(): void {
    const close = () => (this.missedBackToRoot ? this.backToRoot() : this.back());
    const { navigator } = this.props;
    if (navigator) this.onUnmount(navigator.onEvent(({ id }) => void (id === "didAppear" && close())));
  }

  /** Ignores presses while the work runs. Unlike a save, it can be repeated after a success, for example a share. */
  oneAtATime<Args extends unknown[]>(work: (...args: Args) => Promise<unknown>): (...args: Args) => Promise<void> {
    return oneAtATime(work);
  }

  // Data of the platform.

  /**
   * Loads data that the body can't be drawn without. If that fails, an error with 点击重试 shows in place of the body. The data
   * stay current, and the screen is redrawn whenever they change, see `Query`.
   */
  requiredQuery<Reply extends AnyReply>(send: () => Promise<Reply>, ...calls: CallName[]): Query<Reply> {
    const query = new Query(send, ...calls);
    this.queries.require(query);
    return query;
  }

  /** Loads further data, without which the body can be drawn. */
  query<Reply extends AnyReply>(send: () => Promise<Reply>, ...calls: CallName[]): Query<Reply> {
    return this.observe(new Query(send, ...calls));
  }

  /** Loads data that the adviser can do without. Shows no error if that fails. */
  silentQuery<Reply extends AnyReply>(send: () => Promise<Reply>, ...calls: CallName[]): Query<Reply> {
    const query = new Query(send, ...calls);
    this.queries.observeSilently(query);
    return query;
  }

  /** Loads a query of a part that opens later. Call it at each opening: the data load again if they may be outdated. */
  observe<Reply extends AnyReply>(query: Query<Reply>): Query<Reply> {
    this.queries.observe(query);
    return query;
  }

  /**
   * Returns the data of a query for a form that is about to open, and loads them again first if they may be outdated.
   * Returns nothing if that fails, which shows the error, or if the adviser has gone on to another screen.
   */
  async currentData<Reply extends AnyReply>(query: Query<Reply>): Promise<DataOf<Reply> | undefined> {
    this.#formRequests += 1;
    const request = this.#formRequests;
    // An earlier form may have closed before its save has ended.
    const saves = pendingSaves(query.sources);
    const { data, error } = await this.whileLoading(() => (saves ? saves.then(query.loadIfNeeded) : query.loadIfNeeded()));
    // After several presses only the last one opens a form.
    if (!this.isInFront || request !== this.#formRequests) return undefined;
    if (error) this.showLoadError(error.msg);
    return error ? undefined : data;
  }

  /** Shows why data couldn't be loaded, unless the adviser has gone on to another screen. */
  showLoadError(msg?: string): void {
    if (this.isInFront) this.showToast(msg || global.NTB_SERVER_ERROR);
  }

  /** Shows the loading view until the work has ended. */
  whileLoading<Result>(work: () => Promise<Result>): Promise<Result> {
    return this.#serverCalls.whileLoading(work);
  }

  // Requests.

  /**
   * Sends a call of the catalogue: `callServer(api.updateEmail, { value })`. Shows the loading view meanwhile, and the
   * server's message after a refusal. If the reply arrives after a newer request of the same call, or after the screen has
   * closed, `success` is false.
   */
  callServer<Args extends unknown[], Reply extends AnyReply>(call: (...args: Args) => Promise<Reply>, ...args: Args) {
    return this.#serverCalls.request(call, args);
  }

  /** Shows an error in place of the body, with 点击重试 if there is a `retry`. */
  showFailure(msg: string | undefined, retry?: () => unknown): void {
    this.setBaseState({ failure: { msg, retry } });
  }

  // Sharing.

  /** Resolves when a share has ended. If the adviser closes the panel, the promise never settles. */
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

  /** Called when the modal sheet was closed without a choice. */
  onModalSelectorCancel(): void {}

  get shareData() {
    return this.#sharing.shareData;
  }

  /** Starts a share that the platform records. The returned object makes its link and its record. */
  async startShare(): Promise<StartedShare> {
    const host = { showToast: (text: string) => this.isInFront && this.showToast(text) };
    const share = await this.#serverCalls.whileLoading(() => StartedShare.start(host));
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

  /** If the adviser cancels, the promise never settles: nothing that must happen may wait for it. */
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
    this.#hotUpdate.statusDidChange(status);
  }

  codePushDownloadDidProgress(progress: DownloadProgress): void {
    this.#hotUpdate.downloadDidProgress(progress);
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
