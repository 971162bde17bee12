import { randomUUID } from "node:crypto";
import bridgeScript from "@/components/WebView/page/bridge.js?raw";
import { escapeText } from "../pictures/svgPicture";
import type { PageMessage } from "./appRequests";
import siteScript from "./site.js?raw";
import siteStyle from "./site.css?raw";

export interface SitePage {
  title: string;
  /** HTML. */
  body: string;
  /** CSS that only this page needs. */
  style?: string;
  /** JavaScript that only this page needs. */
  script?: string;
  /** The text and the picture of a shared link. Without them the app can't share the page. */
  share?: { text: string; picture: string };
  /** Set for the pages on insurances and affairs services, which send more messages to the app than the pages for customers. */
  site?: "insurance" | "affairs";
  /** Messages that the page sends to the app when it opens, in addition to those of every page. */
  report?: PageMessage | PageMessage[];
}

/**
 * Returns a page of the enterprise's site for customers, which the app shows, too. Browsers run only the scripts with the
 * page's nonce, and none from texts by others, such as a forwarded article.
 */
export function sitePage({ title, body, style = "", script = "", share, site, report = [] }: SitePage): string {
  const nonce = randomUUID();
  const shared = share ? ` data-sharetext="${escapeText(share.text)}" data-sharepicture="${escapeText(share.picture)}"` : "";
  // This attribute is set even without messages. Otherwise a <body> tag in an article could add it to the page's own <body>.
  const reported = ` data-report="${escapeText(JSON.stringify([report].flat()))}"`;
  return `<!doctype html>
<html lang="zh-CN">
<head>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="script-src 'nonce-${nonce}'; object-src 'none'; base-uri 'none'">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeText(title)}</title>
<style>${siteStyle}${style}</style>
<script nonce="${nonce}">${bridgeScript}</script>
</head>
<body data-site="${site ?? "customers"}"${shared}${reported}>
${body}
<footer>天维财富管理有限公司</footer>
<script nonce="${nonce}">${script}${siteScript}</script>
</body>
</html>
`;
}
