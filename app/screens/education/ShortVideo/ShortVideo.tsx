/*
 * Plays a short video in a web page that fills the screen and lays the app's own buttons over it.
 * The page comes from `source.uri`, while `#video` loads the record that brings the title, the
 * buttons and the data for sharing. The page and the app talk through messages: `messageHandlers`
 * takes requests from the page, and `sendToPage` reports visibility and a cancelled share. Taps on
 * the overlay and messages from the page meet in the same methods, such as `#openProduct` and
 * `showShareSheet`, so a change there affects both.
 */
import { shortVideoPicture } from "@/cards/shortVideoPicture";
import { api, enumType, env, screenName } from "@/common";
import { buildConfig } from "@/common/buildConfig";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import { isOwnPage } from "@/links/isOwnPage";
import { fileTarget, pageTarget } from "@/links/pageTargets";
import { appState } from "@/native/appState";
import type { NavigatorEvent } from "@/navigation/Navigator";
import { Query } from "@/net/Query";
import type { Id } from "@/net/records/Id";
import type { ScreenOptions } from "@/screen/ScreenOptions";
import { type PageMessages, SitePage } from "@/screen/SitePage/SitePage";
import { FloatingBack } from "@/uiKit";
import { attachedId, videoProductTarget } from "./attachedProduct";
import { VideoOverlay } from "./VideoOverlay";
import styles from "./ShortVideo.module.css";

export interface ShortVideoParams {
  /** The page that plays the video. */
  source: { uri: string };
  /** The id of the video. If it is missing, the screen shows only the page. */
  id?: Id;
}

interface State {
  /** True at first, because the page takes a moment to render. */
  isCovered: boolean;
}

/**
 * Counted from mounting and not from a load event, so the cover goes after 1.5 seconds even if the
 * page is slower.
 */
const COVER_MS = 1500;

/** The app's share sheet has to close before the phone opens its own. */
const SHARE_DELAY_MS = 500;

const { SharePage, shareRegisterSource, type } = enumType;

/** A short video in full screen. The adviser can share it and add a product. */
export class ShortVideo extends SitePage<ShortVideoParams, State> {
  static override navigatorStyle = { statusBarColor: "#000", statusBarTextColorScheme: "light" } as const;
  static override readonly screenOptions: ScreenOptions = { ...SitePage.screenOptions, showHeader: false };

  protected override readonly site = env.kro.baseService;
  protected override readonly allowsAutoplay = true;
  /**
   * The `!` relies on the callers: `componentDidMount` subscribes only with an id, and
   * `#addProduct` is reached only from the overlay, which needs a loaded record.
   */
  readonly #video = new Query(() => api.getShortVideoDetail({ id: this.props.id! }));

  constructor(props: ShortVideo["props"]) {
    super(props);
    // Spreads the inherited state first, because a plain assignment would drop whatever the base
    // class has put there.
    this.state = { ...this.state, isCovered: true };
  }

  override componentDidMount(): void {
    super.componentDidMount();
    // Shows no errors, because the page plays the video even without its record.
    if (this.props.id !== undefined) this.onUnmount(this.#video.subscribe(() => this.forceUpdate()));
    this.later(COVER_MS, () => this.setState({ isCovered: false }));
    this.onUnmount(appState.onChange(() => this.#sendAppState()));
  }

  override onNavigatorEvent(event: NavigatorEvent): void {
    super.onNavigatorEvent(event);
    // Visibility depends on the app's state and on `isInFront`. The listener from
    // `componentDidMount` notices only the first, so changes between screens have to be reported
    // here.
    if (event.id === "didAppear" || event.id === "willDisappear") this.#sendAppState();
  }

  /** Reports "background" also while another screen covers the page, so that the video pauses. */
  #sendAppState(): void {
    const isVisible = appState.currentState === "active" && this.isInFront;
    this.sendToPage({ event: "onAppStateChange", data: isVisible ? "active" : "background" });
  }

  protected override address(): string | undefined {
    return this.props.source.uri;
  }

  protected override messageHandlers(): PageMessages {
    return {
      ...super.messageHandlers(),
      // The page can send a value of any type, so only a real `true` counts. The string "true", 1
      // or a missing field gives false.
      navStateChange: ({ canGoBack }) => this.onNavigation(canGoBack === true),
      getShare: () => this.showShareSheet({}),
      showPdf: (file) => this.openTarget(fileTarget(file)),
      openWebPage: (page) => this.openTarget(pageTarget(page)),
      // This product comes from the page's message, so its address is filtered first. The overlay
      // passes the loaded record to `#openProduct` without this step.
      goToProductDetail: (product) => this.#openProduct(withOwnPageOnly(product)),
    };
  }

  #openProduct(product: Parameters<typeof videoProductTarget>[0]): void {
    this.openTarget(videoProductTarget(product, this.signedIn));
  }

  readonly #addProduct = this.oneAtATime(async () => {
    const video = await this.loadCurrentData(this.#video);
    if (!video) return;
    const attached = attachedId(video);
    // Without a product the list is empty and not `[undefined]`. With one it has a single entry,
    // which fits `maxSelectCount: 1`.
    const ids = attached === undefined ? [] : [attached];
    this.showModal(screenName.LEADS_ADD_ALL_PRODUCT, { type: type.shortVideo, realm: video.id, ids, maxSelectCount: 1 });
  });

  override onModalSelectorCancel(): void {
    this.sendToPage({ event: "onShareCancel" });
  }

  override onShareWechat(target: WechatTarget): void {
    void this.#share(target);
  }

  readonly #share = this.oneAtATime(async (target: WechatTarget) => {
    // Uses only what has already loaded. The page can ask for the share sheet before that through
    // `getShare`, and choosing a target then does nothing.
    const { data: video } = this.#video;
    const { user } = this.signedIn;
    if (!video) return;
    const { id, title = "" } = video;
    const share = await this.startShare();
    // `faId` gets `user.outId`, but `realFaId` and `shareRegisterSourceFaId` get `user.id`, so one
    // can't replace the other.
    const url = await share.link(SharePage.SHORT_VIDEO, {
      id,
      realFaId: user.id,
      entId: user.entId,
      faId: user.outId,
      shareRegisterSource: shareRegisterSource.TEACH,
      shareRegisterSourceFaId: user.id,
    });
    const img = shortVideoPicture(video) ?? buildConfig.pictures.shortVideoDefaultShareImageUrl;
    const card = { share, title, text: "分享一个有趣的视频给你！", img, url };
    // The wait starts after the link is ready and isn't awaited, so `#share` has already finished
    // when the card goes out.
    this.later(SHARE_DELAY_MS, () => this.shareCard(card, target, { "respondent.realm": "TEACH", "respondent.entityId": id, title }));
  });

  override renderHeader() {
    return <FloatingBack onPress={() => this.goBack()} />;
  }

  override renderBody() {
    // The record isn't part of the React state. It reaches the screen through the `forceUpdate` in
    // `componentDidMount`.
    const { data: video } = this.#video;
    return (
      <div className={styles.stage}>
        {super.renderBody()}
        {video && (
          <VideoOverlay
            video={video}
            onAddProduct={() => void this.#addProduct()}
            onShare={() => this.showShareSheet({})}
            onOpenProduct={() => this.#openProduct(video)}
          />
        )}
        {this.state.isCovered && <div className={styles.cover} aria-busy />}
      </div>
    );
  }
}

/** Removes a `productDetailUrl` outside the enterprise's own pages, because the app adds the adviser's data to this address. */
const withOwnPageOnly = (product: Record<string, unknown>) =>
  isOwnPage(product.productDetailUrl) ? product : { ...product, productDetailUrl: undefined };
