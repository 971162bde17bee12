/** An article of WeChat that can be forwarded. */
export interface WechatArticle {
  url: string;
  title: string;
  author?: string;
  avatar?: string;
  /** Only for the enterprise's own articles. */
  timePublished?: string;
  /** Only for articles that colleagues forward. */
  shareTimes?: number;
}

/** The enterprise's own account with its latest articles. */
export interface OfficialAccount {
  wechatName?: string;
  /** Address of the account's picture. */
  wechatUrl?: string;
  articles?: WechatArticle[];
}
