import { createRef } from "react";
import { asRecord, asString } from "@/common/outsideValues";
import type { PageToAppMessage, ToPage } from "@/components/WebView/messages";
import { WebView } from "@/components/WebView/WebView";
import type { WebViewHandle } from "@/components/WebView/WebViewProps";
import { isPageOf } from "@/links/isPageOf";
import type { NavigatorEvent } from "@/navigation/Navigator";
import type { HeaderProps } from "../Header/Header";
import { Screen } from "../Screen";
import type { ScreenOptions } from "../ScreenOptions";
import { WebHeader } from "../WebHeader/WebHeader";

/** Handlers for the messages of a page, by the message's name. Their data come from outside and may be anything. */
export type PageMessages = Readonly<Record<string, (sent: Record<string, unknown>) => void>>;

interface SitePageState {
  canGoBack: boolean;
}

/**
 * A page of one of the enterprise's sites. It can set its title, has its own history, and sends messages for what only the
 * app can do. If a message makes the app open something, add its type to `openingTypes` in `openFromPage.ts`, so that it
 * is ignored unless the adviser has tapped the page.
 */
export abstract class SitePage<Params = {}, State = {}> extends Screen<Params, State & SitePageState> {
  static override readonly screenOptions: ScreenOptions = { scrollEnabled: false };

  readonly #page = createRef<WebViewHandle>();
  /** The address of the site. Pages from elsewhere can be opened, but their messages are ignored. */
  protected abstract readonly site: string;
  /** True if the phone's back key goes back within the page, like the arrow. Otherwise it closes the page at once. */
  protected readonly keyStepsBack: boolean = false;
  /** True if videos may start without a tap. */
  protected readonly allowsAutoplay: boolean = false;

  constructor(props: SitePage<Params, State>["props"]) {
    super(props);
    this.state = { ...this.state, canGoBack: false };
  }

  /** The address of the first page. Nothing shows while it is missing. */
  protected abstract address(): string | undefined;

  /**
   * Returns the handlers for the messages that all sites send. Subclasses add their own: `{ ...super.messageHandlers(),
   * policy: (record) => … }`.
   */
  protected messageHandlers(): PageMessages {
    return {
      changeDocTitle: ({ title }) => this.setBaseState({ title: asString(title) ?? this.state.title }),
      navState: ({ canGoBack }) => this.#setCanGoBack(canGoBack === true),
    };
  }

  /** Returns the message's name. Subclasses override this for sites that send the name in another field. */
  protected nameOf({ type }: PageToAppMessage): string | undefined {
    return type;
  }

  /** Content on the right of the header. */
  protected headerRight?(): Pick<HeaderProps, "rightItem" | "rightTitle" | "onPressRight">;

  /** Called when a page has loaded: the first one, or one that a link has led to. */
  protected onLoadEnd?(isFirst: boolean): void;

  /** Called when the page's own history has changed. */
  protected onNavigation(canGoBack: boolean): void {
    this.#setCanGoBack(canGoBack);
  }

  #setCanGoBack(canGoBack: boolean): void {
    this.setState({ canGoBack } as Pick<SitePageState & State & Screen["state"], "canGoBack">);
  }

  protected sendToPage(message: ToPage): void {
    this.#page.current?.sendMessage(message);
  }

  /** Goes back within the site. Returns false if there was nothing to go back to. */
  protected stepBack(): boolean {
    return this.state.canGoBack && Boolean(this.#page.current?.goBack());
  }

  protected goBack(): void {
    if (!this.stepBack()) this.back();
  }

  override onNavigatorEvent(event: NavigatorEvent): void {
    const hasSteppedBack = event.id === "backPress" && this.keyStepsBack && this.stepBack();
    if (!hasSteppedBack) super.onNavigatorEvent(event);
  }

  #handleMessage(message: PageToAppMessage): void {
    if (!isPageOf(this.site, this.address() ?? "")) return;
    const name = this.nameOf(message) ?? "";
    const known = this.messageHandlers();
    if (Object.hasOwn(known, name)) known[name]!(asRecord(message.data) ?? {});
  }

  override renderHeader() {
    const { title = this.getTitle(), canGoBack, showTab } = this.state;
    return (
      <WebHeader
        title={title}
        canGoBack={canGoBack}
        isTab={showTab}
        onBack={() => this.goBack()}
        onClose={() => this.back()}
        {...this.headerRight?.()}
      />
    );
  }

  override renderBody() {
    const uri = this.address();
    if (!uri) return null;
    return (
      <WebView
        ref={this.#page}
        source={{ uri }}
        startInLoadingState
        mediaPlaybackRequiresUserAction={!this.allowsAutoplay}
        handleMessage={(message) => this.#handleMessage(message)}
        onNavigationStateChange={({ canGoBack }) => this.onNavigation(canGoBack)}
        onLoadEnd={({ isFirst }) => this.onLoadEnd?.(isFirst)}
      />
    );
  }
}
