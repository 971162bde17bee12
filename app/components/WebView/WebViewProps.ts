import type { CSSProperties, Ref } from "react";
import type { PageToAppMessage, ToPage } from "./messages";
import type { PageContent, PageSource } from "./shownPage";

export interface WebViewHandle {
  /** Posts into the page. */
  sendMessage(message: ToPage): void;
  setContent(content?: PageContent): void;
  /** Fetches the text of a page and has the template draw it. */
  setUri(uri: string): Promise<void>;
  /** Undoes what has been done to a text that `setUri` fetched. */
  resetOriginContent(): void;
  /** One step back in the page's own history. Answers whether there was one. */
  goBack(): boolean;
}

export interface PageState {
  url?: string;
  title?: string;
  canGoBack: boolean;
}

export interface WebViewProps {
  ref?: Ref<WebViewHandle>;
  /** "content" without one. */
  source?: PageSource;
  /** What the template gets when it has loaded: `data` itself, or the text of the page at its `uri`. */
  type?: "content" | "uri";
  data?: PageContent;
  /** False shows the page at the `uri` of `data` itself. */
  fetchUri?: boolean;
  /** Comes with every message that the owner is handed. */
  tag?: unknown;
  handleMessage?: (message: PageToAppMessage & { tag?: unknown }) => void;
  onHeightChange?: (height: number) => void;
  onCopyDataLoaded?: (text: unknown) => void;
  /** `isFirst`: the page itself has loaded, none that its links led to. */
  onLoadEnd?: (event: { type: "loadedEnd"; isFirst: boolean }) => void;
  /** Only pages with the bridge script tell where they are. */
  onNavigationStateChange?: (state: PageState) => void;
  disableHyperlink?: boolean;
  scrollEnabled?: boolean;
  mediaPlaybackRequiresUserAction?: boolean;
  startInLoadingState?: boolean;
  /** Goes over the height that the page reports. */
  style?: CSSProperties;
}
