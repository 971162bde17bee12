import { type CSSProperties, useEffect, useRef, useState } from "react";
import { failureText } from "@/common/failureText";
import { image } from "@/common/image";
import { retryAll } from "@/common/retryAll";
import { EmptyView } from "./EmptyView";
import { addShownFailure } from "./shownFailures";

interface Props {
  /** The error message of the server or the browser. */
  msg?: string;
  style?: CSSProperties;
  /** Missing if trying again is pointless, for example because the record was deleted. */
  onRetry?: () => unknown;
}

/** Shown instead of a list or a page that couldn't be loaded. A tap anywhere tries again. */
export function FailureView({ msg, style, onRetry }: Props) {
  const title = failureText(msg) || "加载失败，请稍后再试";
  const isNetworkError = /网络|超时/.test(title);
  const place = useRef<HTMLDivElement>(null);
  // Prevents a toast with the same text. Failures on `inert` pages, such as those of other tabs, don't count, because they aren't visible.
  useEffect(() => (place.current?.closest("[inert]") ? undefined : addShownFailure(title)), [title]);

  const [isRetrying, setRetrying] = useState(false);
  const retry = onRetry && {
    action: isRetrying ? "正在重试" : "点击重试",
    async onPress() {
      if (isRetrying) return;
      setRetrying(true);
      const done = onRetry();
      // Loads all other missing data, too. Skips data that are already loading, so it is called after `onRetry`.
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
