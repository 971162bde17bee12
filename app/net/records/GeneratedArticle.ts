import type { DateValue } from "./DateValue";

/** An article that the platform has written. */
export interface GeneratedArticle {
  title?: string;
  avatar?: string;
  summary?: string;
  datePosted?: string;
  /** The body, as HTML. */
  description?: string;
  attribute?: { author?: { name?: string } };
}

export interface GeneratedArticleRow {
  id: number;
  title: string;
  avatar?: string;
  timeLastUpdated?: DateValue;
  attribute?: { author?: { name?: string } };
}
