import { asWebAddress } from "@/common/asWebAddress";
import { enumType } from "@/common/enumType";
import { asRecord, asString } from "@/common/outsideValues";
import { withoutToken } from "@/common/withoutToken";
import type { WechatTarget } from "@/components/ShareSelector/wechatTarget";
import type { PageToAppMessage } from "@/components/WebView/messages";
import type { PageSource } from "@/components/WebView/shownPage";
import { WebView } from "@/components/WebView/WebView";
import type { PageState, WebViewHandle } from "@/components/WebView/WebViewProps";
import { fileTarget, pageTarget } from "@/links/pageTargets";
import { appState } from "@/native/appState";
import { ShareUtil } from "@/native/sharing/ShareUtil";
import { FloatingBack } from "../FloatingBack/FloatingBack";
import { Screen } from "../Screen";
import { WebHeader } from "../WebHeader/WebHeader";

export interface H5ScreenParams {
  source: PageSource;
  /** Shown until the page sets its own title. */
  title?: string;
  /** Called when the adviser leaves the page with the back arrow. The screen doesn't close by itself then. */
  kickOff?: () => void;
  /** True for a short video: the page fills the screen, without a title bar, and starts by itself. */
  isShortVideo?: boolean;
}

interface State {
  title?: string;
  disableShare: boolean;
  canGoBack: boolean;
}

const { WX, WX_CIRCLE } = enumType.sharePlatform;

/** The time that the app's share sheet needs to close. The phone's own share sheet must not open earlier. */
const SHARE_DELAY_MS = 500;

/** A web page within the app. The page can set its title, be shared and open further screens. */
export class H5Screen extends Screen<H5ScreenParams, State> {
  /** The content that the page has sent for sharing. */
  #pageShare: Record<string, unknown> = {};
  #webView: WebViewHandle | null = null;
  readonly #setWebView = (view: WebViewHandle | null): void => void (this.#webView = view);

  constructor(props: H5Screen["props"]) {
    super(props);
    this.state = { ...this.state, disableShare: true, canGoBack: false };
    this.inital({ scrollEnabled: false, title: props.title, showHeader: !props.isShortVideo, opensPhoneLinks: false });
  }

  override componentDidMount(): void {
    super.componentDidMount();
    this.onUnmount(appState.onChange((data) => this.#webView?.sendMessage({ event: "onAppStateChange", data })));
  }

  handleMessage({ type, data }: PageToAppMessage): void {
    const fields = asRecord(data) ?? {};
    switch (type) {
      case "navState":
        return this.setState({ canGoBack: fields.canGoBack === true });
      case "navStateChange":
        return this.setState({ canGoBack: fields.canGoBack === true, title: asString(fields.title) ?? this.props.title });
      case "changeDocTitle":
        return this.setState({ title: asString(fields.title) });
      case "shareState":
        return this.setState({ disableShare: fields.disableShare !== false });
      case "getShare":
        this.#pageShare = fields;
        return this.showShareSheet({});
      case "showPdf":
        return this.openTarget(fileTarget(fields));
      case "openWebPage":
        return this.#openWebPage(fields);
    }
  }

  #openWebPage(page: Record<string, unknown>): void {
    const target = pageTarget(page);
    if (page.isShortVideo === true) this.openTarget(target);
    else if (target) this.showModal(target.screen, { ...target.props });
  }

  readonly #onNavigation = ({ canGoBack, title }: PageState): void => this.setState({ canGoBack, title: this.props.title || title });

  onPressShare(): void {
    this.#webView?.sendMessage({ event: "getShareData" });
  }

  override onShareWechat(target: WechatTarget): void {
    const platform = target === "微信好友" ? WX : WX_CIRCLE;
    const { type, url, text, img, title } = this.#pageShare;
    const onEnd = () => this.#notifyShareEnd();
    this.later(SHARE_DELAY_MS, () => {
      if (type === "picture") ShareUtil.share(null, pictureAt(url), null, null, platform, onEnd);
      else
        ShareUtil.share(
          asString(text) ?? "",
          pictureAt(img),
          withoutToken(asWebAddress(url) ?? ""),
          asString(title) ?? "",
          platform,
          onEnd,
        );
    });
  }

  override onModalSelectorCancel(): void {
    this.#notifyShareEnd();
  }

  #notifyShareEnd(): void {
    this.#webView?.sendMessage({ event: "onShareCancel" });
  }

  #goBack(): void {
    const { kickOff } = this.props;
    if (this.state.canGoBack && this.#webView?.goBack()) return;
    if (kickOff) kickOff();
    else this.back();
  }

  override renderHeader() {
    if (this.props.isShortVideo) return <FloatingBack onPress={() => this.#goBack()} />;
    const { title, canGoBack, disableShare, showTab } = this.state;
    return (
      <WebHeader
        title={title}
        canGoBack={canGoBack}
        isTab={showTab}
        onBack={() => this.#goBack()}
        onClose={() => this.back()}
        rightTitle={disableShare ? undefined : "分享"}
        onPressRight={() => this.onPressShare()}
      />
    );
  }

  override renderBody() {
    return (
      <WebView
        ref={this.#setWebView}
        source={this.props.source}
        startInLoadingState
        mediaPlaybackRequiresUserAction={!this.props.isShortVideo}
        handleMessage={(message) => this.handleMessage(message)}
        onNavigationStateChange={this.#onNavigation}
      />
    );
  }
}

/** Returns the address of a picture. Data URLs are allowed, because pages also share pictures that they have drawn. */
function pictureAt(address: unknown): string | null {
  return asWebAddress(address) ?? (typeof address === "string" && address.startsWith("data:image/") ? address : null);
}
