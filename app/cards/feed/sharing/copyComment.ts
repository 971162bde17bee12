import { clipboard } from "@/native/clipboard";
import type { FeedItem } from "@/net/records/FeedItem";

/**
 * Puts an entry's text on the clipboard, to be pasted beside what is shared. An entry without one clears it, so that
 * nothing else is pasted. Answers whether there is a text to paste.
 */
export async function copyComment({ comment }: Pick<FeedItem, "comment">): Promise<boolean> {
  const isCopied = await clipboard.setString(comment ?? "");
  return isCopied && Boolean(comment);
}
