import { clipboard } from "@/native/clipboard";
import type { FeedItem } from "@/net/records/FeedItem";

/**
 * Copies an entry's text, so that the adviser can paste it beside what is shared. If there is no text, it clears the
 * clipboard, so that nothing else is pasted. Returns whether there is a text to paste.
 */
export async function copyComment({ comment }: Pick<FeedItem, "comment">): Promise<boolean> {
  const isCopied = await clipboard.setString(comment ?? "");
  return isCopied && Boolean(comment);
}
