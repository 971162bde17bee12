export interface Article {
  /** Clean HTML, as it was last loaded or saved. */
  description: string;
  title: string;
  authorName: string;
  /** Address of the cover. */
  avatar?: string;
  /** Only articles that the platform has written have one. For others, the editing page returns the first words. */
  summary?: string;
}
