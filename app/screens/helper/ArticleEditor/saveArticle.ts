import { saveArticlePage } from "@/cards/feed/sharing/saveArticlePage";
import { setCardHidden } from "@/cards/SharePageModules/Card/cardSetting";
import { cleanHtml } from "@/common/cleanHtml";
import type { ApiResult } from "@/net/call";
import type { OwnerContent } from "@/net/records/OwnerContent";
import type { Article } from "./Article";
import { hasContent } from "./hasContent";
import type { PastedPictures } from "./PastedPictures";

/** An article with the adviser's changes. */
export interface Draft {
  /** Contains the text that the editing page has returned. */
  article: Article;
  /** The WeChat link of the article. Missing if it was loaded in another way. */
  link?: string;
  hidesCard: boolean;
}

/** The draft with the record of its new page. */
export interface SavedArticle extends Draft {
  content: OwnerContent;
}

/** Saves the article as the adviser's own page. Each save creates a new page, so that links to earlier ones still show the earlier text. */
export async function saveArticle({ article, link, hidesCard }: Draft, pictures: PastedPictures): Promise<ApiResult<SavedArticle>> {
  const { data: html, ...upload } = await pictures.upload(article.description);
  if (html === undefined) return upload;
  const description = await cleanHtml(html).catch(() => undefined);
  if (description === undefined) return { success: false, msg: "保存失败", unsaved: "surely" };
  if (!hasContent(description)) return { success: false, msg: "文章内容不能为空", unsaved: "surely" };
  const { data: content, ...reply } = await saveArticlePage({ ...article, description, link });
  if (!content) return { ...reply, success: false };
  // A failure can be ignored, because the link hides the card, too.
  if (hidesCard) await setCardHidden({ realm: "OWNER_CONTENT", entityId: content.id }, true);
  return { success: true, data: { content, article: { ...article, description }, link, hidesCard } };
}
