export interface Article {
  /** Clean HTML, as it was last loaded or saved. */
  description: string;
  title: string;
  authorName: string;
  /** Address of the cover. */
  avatar?: string;
  /** Only the platform's own articles have a summary. For others, the editing page reports the first words of the text. */
  summary?: string;
}
