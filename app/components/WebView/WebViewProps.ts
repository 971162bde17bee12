import type { CSSProperties, Ref } from "react";
import type { PageToAppMessage, ToPage } from "./messages";
import type { PageContent, PageSource } from "./shownPage";

export interface WebViewHandle {
  sendMessage(message: ToPage): void;
  setContent(content?: PageContent): void;
  /** Loads the HTML of a page and shows it in the template. */
  setUri(uri: string): Promise<void>;
  /** Restores the HTML that `setUri` has loaded, without the changes made since. */
  resetOriginContent(): void;
  /** Goes back in the history of the page. Returns false if there is no earlier address. */
  goBack(): boolean;
}

export interface PageState {
  url?: string;
  title?: string;
  canGoBack: boolean;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  /** By default the template "content". */
  source?: PageSource;
  /** The first content of the template: `data` itself for "content", or the HTML of the page at `data.uri` for "uri". */
  type?: "content" | "uri";
  data?: PageContent;
  /** If false, shows the page at `data.uri` directly, without a template. */
  fetchUri?: boolean;
  /** Added to each message that the owner receives. */
  tag?: unknown;
  handleMessage?: (message: PageToAppMessage & { tag?: unknown }) => void;
  onHeightChange?: (height: number) => void;
  onCopyDataLoaded?: (text: unknown) => void;
  /** `isFirst` is true for the page itself and false for pages that its links open. */
  onLoadEnd?: (event: { type: "loadedEnd"; isFirst: boolean }) => void;
  /** Only called for pages with the bridge script, because others don't report their address. */
  onNavigationStateChange?: (state: PageState) => void;
  disableHyperlink?: boolean;
  scrollEnabled?: boolean;
  mediaPlaybackRequiresUserAction?: boolean;
  startInLoadingState?: boolean;
  /** A height in the style overrides the one that the page reports. */
  style?: CSSProperties;
}
