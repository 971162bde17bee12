import type { DateValue } from "./DateValue";

export interface WealthArticle {
  id: string;
  title: string;
  avatar?: string;
  summary?: string;
  /** The publisher or the column. */
  channel?: string;
  /** The body, as HTML. */
  description?: string;
  timePublished?: DateValue;
  createTime?: DateValue;
}
