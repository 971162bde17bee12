/** Whoever talks with others has an account: "im101" an adviser, "wx900001" a visitor, "zv280001" an expert. */
export interface Chat {
  id: string;
  /** Accounts. The first one owns the group. */
  members: string[];
  group?: { name: string };
  /** In the order in which they were written. */
  lines: ChatLine[];
  /** By account the id of the last line read. */
  readings: Record<string, number>;
}

export interface ChatLine {
  /** Counts through all chats. */
  id: number;
  /** The writer's account. A notice has none. */
  from?: string;
  /** What lies on the enterprise's pages begins with `pagesAddress`, since everybody reaches them by another name. */
  text: string;
  time: number;
  /** Without one it is a text. */
  type?: "Audio";
  isWithdrawn?: boolean;
  /** The path of a picture, in place of a text. */
  picture?: string;
}
