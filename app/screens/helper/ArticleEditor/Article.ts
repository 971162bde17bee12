/** An article to edit, wherever it came from. */
export interface Article {
  /** Clean HTML: as it was loaded, later as it was last saved. */
  description: string;
  title: string;
  authorName: string;
  /** Address of the cover. */
  avatar?: string;
  /** Of articles that the platform has written; of the others the first words. */
  summary?: string;
}
