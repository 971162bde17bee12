/**
 * A conversation. Its participants have accounts, such as "im101" for an adviser, "wx900001" for a visitor and "zv280001" for
 * an expert.
 */
export interface Chat {
  id: string;
  /** The accounts in the chat. In a group, the first one is the owner. */
  members: string[];
  group?: { name: string };
  /** Messages and notices, oldest first. */
  lines: ChatLine[];
  /** The id of the last line that each account has read. */
  lastReadIds: Record<string, number>;
}

/** A message in a chat, or a notice of the service itself. */
export interface ChatLine {
  /** Higher than the ids of all earlier lines, in any chat. */
  id: number;
  /** The writer's account. A notice has none. */
  from?: string;
  /** Addresses of the enterprise's pages begin with `pagesAddress`, because each reader reaches the pages under another host name. */
  text: string;
  time: number;
  /** Missing for a text or a picture. */
  type?: "Audio";
  isWithdrawn?: boolean;
  /** The path of a picture that is sent instead of a text. */
  picture?: string;
}
