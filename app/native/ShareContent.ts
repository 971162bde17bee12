export interface ShareContent {
  /** With whom: "微信好友", "朋友圈". */
  target: string;
  title: string;
  text: string;
  link: string;
  /** In the link's place the page of a mini-program, with its query: "pages/learn/detail?scene=x". */
  page?: string;
  /** Addresses. A link has its thumbnail here, or nothing. */
  pictures: string[];
}
