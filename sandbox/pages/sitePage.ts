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
  /** CSS for what only this page has. */
  style?: string;
  /** JavaScript that only this page has. */
  script?: string;
  /** A page that has one can be shared from the app. */
  share?: { text: string; picture: string };
  /** The sites of insurances and affairs tell the app more than the others. */
  site?: "insurance" | "affairs";
  /** What the page tells it beside that. */
  report?: PageMessage | PageMessage[];
}

/**
 * A page of the enterprise's site for customers, which also the app shows. Its nonce keeps browsers from running scripts in
 * what others have written, such as a forwarded article.
 */
export function sitePage({ title, body, style = "", script = "", share, site, report = [] }: SitePage): string {
  const nonce = randomUUID();
  const shared = share ? ` data-sharetext="${escapeText(share.text)}" data-sharepicture="${escapeText(share.picture)}"` : "";
  // Always there, since a <body> in an article adds the attributes that the page's own lacks.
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
<footer>天维财富管理有限公司<br>投资有风险，选择需谨慎</footer>
<script nonce="${nonce}">${script}${siteScript}</script>
</body>
</html>
`;
}
