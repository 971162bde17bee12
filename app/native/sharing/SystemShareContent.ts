export interface SystemShareContent {
  title: string;
  text: string;
  link: string;
  /** The pictures or their addresses. For a link, at most its thumbnail. */
  pictures: readonly (Blob | string)[];
}
