import type { IncomingMessage, ServerResponse } from "node:http";
import { global } from "@/common/global";
import { wechatPage } from "../pages/wechatPage";
import type { Platform } from "../platform/Platform";
import { wechatRedirects } from "../seed/wechatArticles";
import { approvedSession } from "./approvedSession";
import type { Origins } from "./origins";
import { sendJson } from "./sendJson";

interface Exchange {
  query: URLSearchParams;
  origins: Origins;
  request: IncomingMessage;
  response: ServerResponse;
}

/** The same limit as in browsers. */
const MAX_REDIRECTS = 20;

/** Sends the text of a WeChat article to the app. The sandbox has a few articles of its own, and loads nothing from the internet. */
export function relayArticle(platform: Platform, { query, origins, request, response }: Exchange): void {
  if (!approvedSession(platform, request, response)) return;
  const address = endOf(query.get("url") ?? "");
  if (!address) return sendJson(response, { msg: "只能读取微信文章" }, 403);
  const article = platform.state.wechatArticles.find(({ url }) => url === address);
  if (!article) return sendJson(response, { msg: "文章不存在" }, 404);
  // Sent as plain text, so that scripts in the article can't run under this origin.
  response.writeHead(200, { "Content-Type": "text/plain;charset=utf-8", "X-Content-Type-Options": "nosniff", "Cache-Control": "no-store" });
  response.end(wechatPage(article, origins.pagesOrigin));
}

/** Follows redirects and returns the last address, or undefined if one of them leads away from WeChat. */
function endOf(address: string, redirects = MAX_REDIRECTS): string | undefined {
  if (!URL.canParse(address)) return undefined;
  const { href, origin, pathname } = new URL(address);
  if (!href.startsWith(global.VALID_WECHAT_URI_PREFIX)) return undefined;
  // Ignores the query, which WeChat only uses for its statistics.
  const next = wechatRedirects[origin + pathname];
  if (!next) return origin + pathname;
  return redirects > 0 ? endOf(next, redirects - 1) : undefined;
}
