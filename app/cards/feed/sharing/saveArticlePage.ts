import { api } from "@/common";
import type { NewOwnerContent, OwnerContent } from "@/net/records/OwnerContent";
import { uploadArticleHtml } from "./uploadArticleHtml";

interface ArticlePage extends Omit<NewOwnerContent, "uri"> {
  /** Clean HTML. */
  description: string;
  /** Where the article came from, when that is another page. */
  link?: string;
}

/** Stores an article's page and has the platform note it as the adviser's. Nothing when either fails. */
export async function saveArticlePage({ description, link, title, authorName, avatar }: ArticlePage): Promise<OwnerContent | undefined> {
  const output = await uploadArticleHtml(description);
  if (!output) return undefined;
  const { success, param } = await api.saveOwnerContent({ uri: { input: link ?? output, output }, title, authorName, avatar });
  return success ? param : undefined;
}
