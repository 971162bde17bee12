import { useState } from "react";
import { PageFrame } from "./PageFrame";
import { PageNotice } from "./PageNotice";
import { canBeFramed, shownPage } from "./shownPage";
import type { WebViewProps } from "./WebViewProps";

/** Shows a web page, or rich text from the server in a template page of the app. Both exchange messages with the owner of the component. */
export function WebView(props: WebViewProps) {
  const { source, data, fetchUri = true, style } = props;
  const [attempt, setAttempt] = useState(1);
  const page = shownPage({ source, data, fetchUri });
  if (!page) return <PageNotice text="这个网页地址无法打开" style={style} />;
  if ("address" in page && !canBeFramed(page.address))
    return <PageNotice text="这个网页需要在浏览器中查看" address={page.address} style={style} />;
  // Another page needs a new frame, with its own height and initial content.
  const key = `${attempt} ${fetchUri} ${"address" in page ? page.address : page.template}`;
  return <PageFrame key={key} {...props} page={page} onRetry={() => setAttempt(attempt + 1)} />;
}
