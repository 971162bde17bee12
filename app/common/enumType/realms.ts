import { byCode } from "./byCode";

/** The kinds of content that can be shared, with their names in lists of visits and forwards. */
const names = {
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
};

/** A kind of content that the app can share. A newer platform may have other kinds, so a value from the platform can be any text. */
export type Realm = keyof typeof names;

export const TrackType = byCode(names);

/** The names that charts show for the kinds of content. In place of an empty one, they show the name in `TrackType`. */
export const PIE_TYPE_ENUMS = byCode({
  ...names,
  MICROMARKETING: "营销主页",
  CONTENT: "",
  POSTER: "",
  PICTURE: "",
} satisfies Record<Realm, string>);
