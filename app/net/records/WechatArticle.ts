/** An article of WeChat that can be forwarded. */
export interface WechatArticle {
  url: string;
  title: string;
  author?: string;
  avatar?: string;
  /** Of the enterprise's own articles. */
  timePublished?: string;
  /** Of the articles that colleagues forward. */
  shareTimes?: number;
}

/** The enterprise's own account with what it has published last. */
export interface OfficialAccount {
  wechatName?: string;
  /** Address of the account's picture. */
  wechatUrl?: string;
  articles?: WechatArticle[];
}
