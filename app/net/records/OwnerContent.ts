/** An article that the adviser has edited and forwards. */
export interface OwnerContent {
  id: number;
  /** `input` is where the article came from, `output` the adviser's own page of it. */
  uri: { input: string; output: string };
  title: string;
  authorName?: string;
  avatar?: string;
  /** Date and time joined by "T", as the next. */
  timeCreated?: string;
  /** Missing until it is shared. */
  timeShared?: string;
  viewNumber?: number;
}

export type NewOwnerContent = Pick<OwnerContent, "uri" | "title" | "authorName" | "avatar">;

/** Who has read a forwarded article. */
export interface ContentReader {
  wechat?: { id: string; unionid?: string; nickname?: string; avatar?: string };
  timeLastUpdated?: string;
}
