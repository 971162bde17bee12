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
