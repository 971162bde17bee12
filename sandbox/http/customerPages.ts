import type { ServerResponse } from "node:http";
import { enumType } from "@/common/enumType";
import { articlePage } from "../pages/articlePage";
import { forwardedPage } from "../pages/forwardedPage";
import { policiesPage } from "../pages/policiesPage";
import { privacyPage } from "../pages/privacyPage";
import { sitePage } from "../pages/sitePage";
import { wealthPage } from "../pages/wealthPage";
import type { Platform } from "../platform/Platform";
import { blockListAt } from "./blockListAt";
import { noteVisit } from "./noteVisit";
import type { Origins } from "./origins";
import { paperPageAt } from "./paperPageAt";
import { productPageAt } from "./productPageAt";
import { sendJson } from "./sendJson";
import { sendPage } from "./sendPage";
import { sharedTarget } from "./sharedTarget";

const { SharePage } = enumType;

const titles: Record<string, string> = {
  "/app/noticeDetail.html": "通知",
  "/app/shareAssetDetail.html": "资产配置",
  "/app/smallGift.html": "随手礼",
  [SharePage.ADVISOR]: "智能名片",
  [SharePage.INVESTOR_TRAIN]: "财商Club",
};

/** The pages that are built; the others say what they will be. */
const articlePaths: ReadonlySet<string> = new Set([SharePage.DISCOVER_NEWS, SharePage.ASSISTANT]);

/** A page of the enterprise's site for customers, which shared links and the app's web screens open. */
export function sendCustomerPage(
  platform: Platform,
  path: string,
  query: URLSearchParams,
  origins: Origins,
  response: ServerResponse,
): void {
  const { state } = platform;
  const target = sharedTarget(platform, path, query, origins.pages);
  if (path.startsWith("/share/")) noteVisit(state, query.get("parentId"));
  const id = query.get("value");
  const product = productPageAt({ path, query }, state, origins);
  const forwarded = path === SharePage.ASSISTANT ? forwardedPage(id, platform) : undefined;
  const paper = paperPageAt(path, query, state, origins);
  const blockList = blockListAt(path, state, origins);
  if (target) response.writeHead(302, { Location: target }).end();
  else if (forwarded) sendPage(response, forwarded);
  else if (articlePaths.has(path)) sendPage(response, articlePage(state.articles, id, origins));
  else if (path === SharePage.WEALTH_DETAIL) sendPage(response, wealthPage(query, state, origins));
  else if (product) sendPage(response, product);
  else if (paper) sendPage(response, paper);
  else if (path === "/policylist") sendPage(response, policiesPage(query, platform, origins));
  else if (path === "/app/privacyPolicy.html") sendPage(response, privacyPage);
  else if (blockList) sendJson(response, blockList);
  else if (/\.(?!html$)\w+$/.test(path)) sendJson(response, { msg: "文件不存在" }, 404);
  else sendPage(response, plainPage(titles[path] ?? "天维财富"));
}

const plainPage = (title: string) =>
  sitePage({ title, body: `<section><h1>${title}</h1><p>这里是面向客户的页面，由企业自行配置。</p></section>` });
