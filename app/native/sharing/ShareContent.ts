export interface ShareContent {
  title: string;
  text: string;
  link: string;
  /** The pictures or their addresses. A link has its thumbnail here, or nothing. */
  pictures: readonly (Blob | string)[];
}
