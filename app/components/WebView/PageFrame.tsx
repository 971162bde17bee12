import { useImperativeHandle, useRef, useState } from "react";
import { flushSync } from "react-dom";
import { asString } from "@/common/asString";
import { global } from "@/common/global";
import { isOwnPage } from "@/links/isOwnPage";
import { display } from "@/native/display";
import { consumeUserActivation } from "@/native/userActivation";
import { LoadingView } from "../LoadingView/LoadingView";
import { recordOf, type PageToAppMessage } from "./messages";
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

/** A page with the bridge script has said something so soon after its loading, in milliseconds. */
const SILENCE_MS = 1500;

interface Props extends WebViewProps {
  page: ShownPage;
  onRetry: () => void;
}

/** One page, from its loading on. */
export function PageFrame({ page, onRetry, ...props }: Props) {
  const { ref, type = "content", data, fetchUri = true, scrollEnabled = true, mediaPlaybackRequiresUserAction = true } = props;
  const frame = useRef<HTMLIFrameElement>(null);
  const [{ origin, sandbox }] = useState(() => frameRights(page));
  const [source] = useState(() => ("address" in page ? { src: page.address } : { srcDoc: templatePage(page.template) }));
  const [history] = useState(() => new PageHistory());
  const [height, setHeight] = useState(0);
  const [hasLoaded, setHasLoaded] = useState(false);
  const [hasSpoken, setHasSpoken] = useState(false);

  const openings = useOpenPermission(frame, "address" in page && !isOwnPage(page.address));
  const caret = useCaret(frame);
  const post = usePageMessages(frame, origin, (message) => {
    setHasSpoken(true);
    if (openings.allows(message) && isForOwner(message)) props.handleMessage?.({ ...message, tag: props.tag });
  });
  const sendMessage: WebViewHandle["sendMessage"] = (message) => {
    if (typeof message === "object" && "event" in message) openings.ask(message);
    post(message);
  };
  const textUri = type === "uri" && fetchUri ? data?.uri : undefined;
  const { setContent, setUri, resetOriginContent } = useContent(sendMessage, { data, textUri, isReady: hasLoaded });

  /** Does what is the web view's own part. */
  function isForOwner({ type: kind, data: sent }: PageToAppMessage): boolean {
    const fields = recordOf(sent);
    if (kind === "address") {
      history.arrive(fields.url, fields.replaces === true, openings.isTouched());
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
    if (kind === "height") takeHeight(Number(fields.height) || 0);
    if (kind === "img") openPictures(fields);
    if (kind === "innerText") props.onCopyDataLoaded?.(sent);
    return true;
  }

  function takeHeight(reported: number): void {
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

  // A template has something to show once it tells its height; foreign pages tell nothing.
  const isBusy = "address" in page ? !hasLoaded : height === 0 && Boolean(data);
  return (
    <div className={"address" in page ? styles.website : styles.template} style={{ height, ...props.style }} aria-busy={isBusy}>
      <iframe
        ref={frame}
        {...source}
        title="网页内容"
        sandbox={sandbox}
        // Without the stars only as long as the page stays on its first site.
        allow={mediaPlaybackRequiresUserAction ? "fullscreen *" : "fullscreen *; autoplay *"}
        scrolling={scrollEnabled ? undefined : "no"}
        onLoad={onLoad}
      />
      {"template" in page && <i ref={caret.mark} className={styles.caret} />}
      {props.startInLoadingState && !hasLoaded && (
        <LoadingView isVisible style={{ position: "absolute", top: display.height / 2 - 140, bottom: "auto" }} />
      )}
      {"address" in page && !hasSpoken && (
        <UnseenPageOffer address={page.address} patience={hasLoaded ? SILENCE_MS : global.TIME_OUT_MS} onRetry={onRetry} />
      )}
    </div>
  );
}
