import { byCode } from "./byCode";

/** What a visitor looked at, by the share's realm. */
export const TrackType = byCode({
  MICROMARKETING: "智能名片",
  ARTICLE: "资讯",
  HEADLINE: "财经早报",
  OWNER_CONTENT: "转发助手",
  ACTIVITY: "活动",
  PRODUCT: "产品",
  CARD: "名片",
  ASSET: "资产配置",
  INS: "保险服务",
  LM: "事务服务",
  TEACH: "投教内容",
  CONTENT: "今日朋友圈",
  POSTER: "精品海报",
  LIVE: "直播内容",
  PICTURE: "图片内容",
  TEACHSERIES: "投教列表",
});

/** The same realms as the legend of the marketing analysis names them. */
export const PIE_TYPE_ENUMS = byCode({
  MICROMARKETING: "营销主页",
  ARTICLE: "资讯",
  HEADLINE: "财经早报",
  OWNER_CONTENT: "转发助手",
  ACTIVITY: "活动",
  PRODUCT: "产品",
  CARD: "名片",
  ASSET: "资产配置",
  INS: "保险服务",
  LM: "事务服务",
  TEACH: "投教内容",
  LIVE: "直播内容",
  TEACHSERIES: "投教列表",
});

/** What introduces a step on a visitor's path; the name of the target follows. */
export const TrackPathType = byCode({ VIEW: "访问了:", SHARE: "转发了:", SHARE_CHAT: "转发到: ", SHARE_MOMENTS: "转发到: " });

export const ShareSource = byCode({ SHARE: "微信", SHARE_CHAT: "微信好友", SHARE_MOMENTS: "微信朋友圈" });
