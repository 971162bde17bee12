/** An article that the adviser has edited in order to forward it. */
export interface OwnerContent {
  id: number;
  /** `input` is the address of the original article, `output` that of the adviser's own version. */
  uri: { input: string; output: string };
  title: string;
  authorName?: string;
  avatar?: string;
  /** Date and time joined by "T", like `timeShared`. */
  timeCreated?: string;
  /** Missing until the article is shared. */
  timeShared?: string;
  viewNumber?: number;
}

export type NewOwnerContent = Pick<OwnerContent, "uri" | "title" | "authorName" | "avatar">;

/** A reader of a forwarded article. */
export interface ContentReader {
  wechat?: { id: string; unionid?: string; nickname?: string; avatar?: string };
  timeLastUpdated?: string;
}
