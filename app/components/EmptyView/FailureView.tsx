import { type CSSProperties, useEffect, useRef, useState } from "react";
import { failureText } from "@/common/failureText";
import { image } from "@/common/image";
import { retryAll } from "@/common/retryAll";
import { EmptyView } from "./EmptyView";
import { addShownFailure } from "./shownFailures";

interface Props {
  /** The server's words, or the browser's. */
  msg?: string;
  style?: CSSProperties;
  /** Missing for what is gone, and won't be had by asking. */
  onRetry?: () => unknown;
}

/** Stands in the place of a list or a page that couldn't be had. A tap anywhere asks again. */
export function FailureView({ msg, style, onRetry }: Props) {
  const title = failureText(msg) || "加载失败，请稍后再试";
  const isNetworkError = /网络|超时/.test(title);
  const place = useRef<HTMLDivElement>(null);
  // What is out of reach, such as another tab's page, can't be seen either.
  useEffect(() => (place.current?.closest("[inert]") ? undefined : addShownFailure(title)), [title]);

  const [isRetrying, setRetrying] = useState(false);
  const retry = onRetry && {
    action: isRetrying ? "正在重试" : "点击重试",
    async onPress() {
      if (isRetrying) return;
      setRetrying(true);
      const done = onRetry();
      // Other data that have failed load afterwards.
      retryAll();
      await done;
      setRetrying(false);
    },
  };
  return (
    <div ref={place} role="alert" style={{ display: "flex", flex: "1 1 auto", width: "100%", ...style }}>
      <EmptyView source={isNetworkError ? image.icon.no_network_connect : undefined} title={title} {...retry} />
    </div>
  );
}
