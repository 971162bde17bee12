import type { ServerResponse } from "node:http";
import { enumType } from "@/common/enumType";
import type { Origins } from "./origins";
import { escapeText } from "../pictures/svgPicture";
import { sendPage } from "./sendPage";

const { SharePage } = enumType;

const titles: Record<string, string> = {
  "/app/noticeDetail.html": "通知",
  "/app/shareAssetDetail.html": "资产配置",
  [SharePage.ADVISOR]: "智能名片",
  [SharePage.PRODUCT]: "产品详情",
  [SharePage.PRODUCTV2]: "产品详情",
  [SharePage.LM_PRODUCT]: "事务服务",
  [SharePage.INS_PRODUCT]: "保险服务",
  [SharePage.MORNING_PAGER]: "财经早报",
  [SharePage.ASSISTANT]: "转发助手",
  [SharePage.DISCOVER_NEWS]: "资讯",
  [SharePage.INVESTOR_TRAIN]: "财商Club",
};

/** Shared links may come by way of WeChat. */
const wechatRedirect = "/marketing-api/api/v1/h5/redirect/wechat";

/** A page of the enterprise's site for customers, which shared links and the app's web screens open. */
export function sendCustomerPage(path: string, query: URLSearchParams, { pages }: Origins, response: ServerResponse): void {
  const wanted = query.get("url") ?? "";
  const target = path === wechatRedirect && URL.canParse(wanted) ? new URL(wanted) : undefined;
  if (target?.origin === pages) response.writeHead(302, { Location: target.href }).end();
  else sendPage(response, customerPage(escapeText(titles[path] ?? "天维财富")));
}

function customerPage(title: string): string {
  return `<!doctype html>
<html lang="zh-CN">
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${title}</title>
<style>body { margin: 0; padding: 48px 24px; font: 16px/1.7 sans-serif; color: #333 } h1 { font-size: 20px }</style>
<h1>${title}</h1>
<p>这里是面向客户的页面，由企业自行配置。</p>
</html>
`;
}
