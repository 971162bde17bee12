export interface Article {
  /** Clean HTML, as it was last loaded or saved. */
  description: string;
  title: string;
  authorName: string;
  /** Address of the cover. */
  avatar?: string;
  /**
   * The summary of an article that the platform has written. Other articles have none, and the editing page reports their
   * first words instead.
   */
  summary?: string;
}
