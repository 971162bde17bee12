import bridgeScript from "@/components/WebView/page/bridge.js?raw";
import { escapeText } from "../pictures/svgPicture";
import siteScript from "./site.js?raw";
import style from "./site.css?raw";

interface SitePage {
  title: string;
  /** HTML. */
  body: string;
  /** A page that has one can be shared from the app. */
  share?: { text: string; picture: string };
  /** The insurance site tells the app more than the others. */
  site?: "insurance";
}

/** A page of the enterprise's site for customers, which also the app shows. */
export function sitePage({ title, body, share, site }: SitePage): string {
  const shared = share ? ` data-sharetext="${escapeText(share.text)}" data-sharepicture="${escapeText(share.picture)}"` : "";
  return `<!doctype html>
<html lang="zh-CN">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeText(title)}</title>
<style>${style}</style>
<script>${bridgeScript}</script>
</head>
<body data-site="${site ?? "customers"}"${shared}>
${body}
<footer>天维财富管理有限公司<br>投资有风险，选择需谨慎</footer>
<script>${siteScript}</script>
</body>
</html>
`;
}
