export interface ShareContent {
  /** With whom: "微信好友", "朋友圈". */
  target: string;
  title: string;
  text: string;
  link: string;
  /** Addresses. A link has its thumbnail here, or nothing. */
  pictures: string[];
}
