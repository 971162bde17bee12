import { saveArticlePage } from "@/cards/feed/sharing/saveArticlePage";
import { setCardHidden } from "@/cards/SharePageModules/Card/cardSetting";
import { cleanHtml } from "@/common/cleanHtml";
import type { ApiResult } from "@/net/call";
import type { OwnerContent } from "@/net/records/OwnerContent";
import type { Article } from "./Article";
import { hasContent } from "./hasContent";
import type { PastedPictures } from "./PastedPictures";

/** What the adviser has made of an article. */
export interface Draft {
  /** With the text as the editing page hands it back. */
  article: Article;
  /** The link that the article came from, if it came from one. */
  link?: string;
  hidesCard: boolean;
}

/** What customers see from now on. */
export interface SavedArticle extends Draft {
  content: OwnerContent;
}

/** Makes a page of the adviser's own of the article. Each time it is a new one: whoever has the last one goes on seeing that. */
export async function saveArticle({ article, link, hidesCard }: Draft, pictures: PastedPictures): Promise<ApiResult<SavedArticle>> {
  const { data: html, ...upload } = await pictures.upload(article.description);
  if (html === undefined) return upload;
  const description = await cleanHtml(html).catch(() => undefined);
  if (description === undefined) return { success: false, msg: "保存失败", unsaved: "surely" };
  if (!hasContent(description)) return { success: false, msg: "文章内容不能为空", unsaved: "surely" };
  const { data: content, ...reply } = await saveArticlePage({ ...article, description, link });
  if (!content) return { ...reply, success: false };
  // Should it fail, the link still says so.
  if (hidesCard) await setCardHidden({ realm: "OWNER_CONTENT", entityId: content.id }, true);
  return { success: true, data: { content, article: { ...article, description }, link, hidesCard } };
}
