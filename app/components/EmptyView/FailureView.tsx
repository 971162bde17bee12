import type { CSSProperties } from "react";
import { failureText } from "@/common/failureText";
import { image } from "@/common/image";
import { EmptyView } from "./EmptyView";

interface Props {
  /** The server's words, or the browser's. */
  msg?: string;
  style?: CSSProperties;
  onRetry: () => void;
}

/** Stands in the place of a list or a page that couldn't be had. A tap anywhere asks again. */
export function FailureView({ msg, style, onRetry }: Props) {
  const title = failureText(msg) || "加载失败，请稍后再试";
  return (
    <div role="alert" style={{ display: "flex", flex: "1 1 auto", width: "100%", ...style }}>
      <EmptyView source={image.icon.no_network_connect} title={title} action="点击重试" onPress={onRetry} />
    </div>
  );
}
