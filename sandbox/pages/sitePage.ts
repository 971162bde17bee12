import bridgeScript from "@/components/WebView/page/bridge.js?raw";
import { escapeText } from "../pictures/svgPicture";
import type { PageMessage } from "./appRequests";
import siteScript from "./site.js?raw";
import siteStyle from "./site.css?raw";

interface SitePage {
  title: string;
  /** HTML. */
  body: string;
  /** CSS for what only this page has. */
  style?: string;
  /** A page that has one can be shared from the app. */
  share?: { text: string; picture: string };
  /** The sites of insurances and affairs tell the app more than the others. */
  site?: "insurance" | "affairs";
  /** What the page tells it beside that. */
  report?: PageMessage | PageMessage[];
}

/** A page of the enterprise's site for customers, which also the app shows. */
export function sitePage({ title, body, style = "", share, site, report }: SitePage): string {
  const shared = share ? ` data-sharetext="${escapeText(share.text)}" data-sharepicture="${escapeText(share.picture)}"` : "";
  const reported = report ? ` data-report="${escapeText(JSON.stringify([report].flat()))}"` : "";
  return `<!doctype html>
<html lang="zh-CN">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeText(title)}</title>
<style>${siteStyle}${style}</style>
<script>${bridgeScript}</script>
</head>
<body data-site="${site ?? "customers"}"${shared}${reported}>
${body}
<footer>天维财富管理有限公司<br>投资有风险，选择需谨慎</footer>
<script>${siteScript}</script>
</body>
</html>
`;
}
