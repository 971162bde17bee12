import { newUUID } from "@/native/newUUID";
import articleScript from "./page/article.js?raw";
import bridgeScript from "./page/bridge.js?raw";
import editingScript from "./page/editing.js?raw";
import style from "./page/article.css?raw";

const templates = ["content", "edit_content", "history", "infor_content", "plain"] as const;

export type Template = (typeof templates)[number];

export const isTemplate = (name: unknown): name is Template => templates.some((template) => template === name);

/**
 * Returns the HTML of the page that shows rich text from the server. Load it in a frame without an origin. Scripts within
 * the text don't run, because only the page's own have the nonce.
 */
export function templatePage(template: Template): string {
  const nonce = newUUID();
  const script = (text: string) => `<script nonce="${nonce}">${text}</script>`;
  const scripts = [bridgeScript, articleScript, ...(template === "edit_content" ? [editingScript] : [])];
  return `<!doctype html>
<html lang="zh-CN" data-template="${template}">
<head>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="script-src 'nonce-${nonce}'; object-src 'none'; base-uri 'none'; form-action 'none'">
<meta name="viewport" content="width=device-width, initial-scale=1">
<meta name="referrer" content="no-referrer">
<meta name="format-detection" content="telephone=no">
<style>${style}</style>
</head>
<body><main></main>${scripts.map(script).join("")}</body>
</html>`;
}
