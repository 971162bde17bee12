import { createRef } from "react";
import { asString } from "@/common/asString";
import { recordOf, type PageToAppMessage, type ToPage } from "@/components/WebView/messages";
import { WebView } from "@/components/WebView/WebView";
import type { WebViewHandle } from "@/components/WebView/WebViewProps";
import { isPageOf } from "@/links/isPageOf";
import type { NavigatorEvent } from "@/navigation/Navigator";
import type { HeaderProps } from "../Header/Header";
import { Screen } from "../Screen";
import { WebHeader } from "../WebHeader/WebHeader";

/** What the app does when a page says something, by the message's name. What comes with it is from outside. */
export type PageMessages = Readonly<Record<string, (sent: Record<string, unknown>) => void>>;

interface SitePageState {
  canGoBack: boolean;
}

/**
 * A page of one of the enterprise's sites. It may name itself, the adviser finds back through its links, and it asks
 * the app for what only the app can do. A message that opens something also stands in the list of `openFromPage.ts`.
 */
export abstract class SitePage<Params = {}, State = {}> extends Screen<Params, State & SitePageState> {
  static override readonly frame = { scrollEnabled: false };

  readonly #page = createRef<WebViewHandle>();
  /** The address of the site. A page from elsewhere can be read, and nothing that it says counts. */
  protected abstract readonly site: string;
  /** Whether the phone's back key does what the arrow does. By itself it closes the page at once. */
  protected readonly keyStepsBack: boolean = false;
  /** Whether its films may begin without a tap. */
  protected readonly allowsAutoplay: boolean = false;

  constructor(props: SitePage<Params, State>["props"]) {
    super(props);
    this.state = { ...this.state, canGoBack: false };
  }

  /** Of the first page; nothing shows as long as there is none. */
  protected abstract address(): string | undefined;

  /** What the pages of all sites say. Most add to it: `{ ...super.messages(), policy: (record) => … }`. */
  protected messages(): PageMessages {
    return {
      changeDocTitle: ({ title }) => this.setBaseState({ title: asString(title) ?? this.state.title }),
      navState: ({ canGoBack }) => this.#setCanGoBack(canGoBack === true),
    };
  }

  /** Some sites go by another field. */
  protected nameOf({ type }: PageToAppMessage): string | undefined {
    return type;
  }

  /** Stands on the right of the title. */
  protected headerRight?(): Pick<HeaderProps, "rightItem" | "rightTitle" | "onPressRight">;

  /** A page has loaded: the first one, or one that its links led to. */
  protected onLoadEnd?(isFirst: boolean): void;

  /** The page's own history has changed. */
  protected onNavigation(canGoBack: boolean): void {
    this.#setCanGoBack(canGoBack);
  }

  #setCanGoBack(canGoBack: boolean): void {
    this.setState({ canGoBack } as Pick<SitePageState & State & Screen["state"], "canGoBack">);
  }

  protected sendToPage(message: ToPage): void {
    this.#page.current?.sendMessage(message);
  }

  /** Answers whether there was a step back within the site. */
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
    const known = this.messages();
    if (Object.hasOwn(known, name)) known[name]!(recordOf(message.data));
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
