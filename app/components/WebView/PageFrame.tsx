import { useImperativeHandle, useRef, useState } from "react";
import { flushSync } from "react-dom";
import { global } from "@/common/global";
import { asRecord, asString } from "@/common/outsideValues";
import { isOwnPage } from "@/links/isOwnPage";
import { display } from "@/native/display";
import { consumeUserActivation } from "@/native/userActivation";
import { LoadingView } from "../LoadingView/LoadingView";
import type { PageToAppMessage } from "./messages";
import { openLink, openPictures } from "./openFromPage";
import { PageHistory } from "./PageHistory";
import { frameRights, type ShownPage } from "./shownPage";
import { templatePage } from "./templatePage";
import { UnseenPageOffer } from "./UnseenPageOffer";
import { useCaret } from "./useCaret";
import { useContent } from "./useContent";
import { useOpenPermission } from "./useOpenPermission";
import { usePageMessages } from "./usePageMessages";
import type { WebViewHandle, WebViewProps } from "./WebViewProps";
import styles from "./PageFrame.module.css";

/**
 * Pages with the bridge script send a message within this time after loading, in milliseconds. Without one, the page may not
 * be visible.
 */
const FIRST_MESSAGE_MS = 1500;

interface Props extends WebViewProps {
  page: ShownPage;
  onRetry: () => void;
}

/** Shows a page in a frame. `page` never changes, because `WebView` creates a new component for another one. */
export function PageFrame({ page, onRetry, ...props }: Props) {
  const { ref, type = "content", data, fetchUri = true, scrollEnabled = true, mediaPlaybackRequiresUserAction = true } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const [{ origin, sandbox }] = useState(() => frameRights(page));
  const [source] = useState(() => ("address" in page ? { src: page.address } : { srcDoc: templatePage(page.template) }));
  const [history] = useState(() => new PageHistory());
  const [height, setHeight] = useState(0);
  const [hasLoaded, setHasLoaded] = useState(false);
  const [hasSentMessage, setHasSentMessage] = useState(false);

  const permission = useOpenPermission(frame, "address" in page && !isOwnPage(page.address));
  const caret = useCaret(frame);
  const post = usePageMessages(frame, origin, (message) => {
    setHasSentMessage(true);
    if (permission.allows(message) && handlePageMessage(message)) props.handleMessage?.({ ...message, tag: props.tag });
  });
  const sendMessage: WebViewHandle["sendMessage"] = (message) => {
    if (typeof message === "object" && "event" in message) permission.expectReply(message);
    post(message);
  };
  const textUri = type === "uri" && fetchUri ? data?.uri : undefined;
  const { setContent, setUri, resetOriginContent } = useContent(sendMessage, { data, textUri, isReady: hasLoaded });

  /** Handles the messages that concern the web view. Returns true if the owner gets the message, too. */
  function handlePageMessage({ type: kind, data: sent }: PageToAppMessage): boolean {
    const fields = asRecord(sent) ?? {};
    if (kind === "address") {
      history.record(fields.url, fields.replaces === true, permission.isTouched());
      props.onNavigationStateChange?.({ url: asString(fields.url), title: asString(fields.title), canGoBack: history.canGoBack });
      return false;
    }
    if (kind === "hyperlink") {
      if (!props.disableHyperlink) openLink(fields.url);
      return !props.disableHyperlink;
    }
    if (kind === "caret") {
      caret.move(fields);
      return false;
    }
    if (kind === "height") applyHeight(Number(fields.height) || 0);
    if (kind === "img") openPictures(fields);
    if (kind === "innerText") props.onCopyDataLoaded?.(sent);
    return true;
  }

  function applyHeight(reported: number): void {
    flushSync(() => setHeight(reported));
    props.onHeightChange?.(reported);
  }

  function goBack(): boolean {
    consumeUserActivation();
    const address = history.goBack();
    if (address) frame.current?.contentWindow?.location.replace(address);
    return address !== undefined;
  }

  function onLoad(): void {
    props.onLoadEnd?.({ type: "loadedEnd", isFirst: !hasLoaded });
    if (hasLoaded) return;
    setHasLoaded(true);
    if (type === "content") setContent(data);
    else if (textUri) void setUri(textUri);
  }

  useImperativeHandle(ref, () => ({ sendMessage, setContent, setUri, resetOriginContent, goBack }));

  // A template is ready once it has reported its height. Other pages may not report any.
  const isBusy = "address" in page ? !hasLoaded : height === 0 && Boolean(data);
  return (
    <div className={"address" in page ? styles.website : styles.template} style={{ height, ...props.style }} aria-busy={isBusy}>
      <iframe
        ref={frame}
        {...source}
        title="网页内容"
        sandbox={sandbox}
        // "*" keeps the permissions when the page moves to another site.
        allow={mediaPlaybackRequiresUserAction ? "fullscreen *" : "fullscreen *; autoplay *"}
        scrolling={scrollEnabled ? undefined : "no"}
        onLoad={onLoad}
      />
      {"template" in page && <i ref={caret.mark} className={styles.caret} />}
      {props.startInLoadingState && !hasLoaded && (
        <LoadingView isVisible style={{ position: "absolute", top: display.height / 2 - 140, bottom: "auto" }} />
      )}
      {"address" in page && !hasSentMessage && (
        <UnseenPageOffer address={page.address} delay={hasLoaded ? FIRST_MESSAGE_MS : global.TIME_OUT_MS} onRetry={onRetry} />
      )}
    </div>
  );
}
