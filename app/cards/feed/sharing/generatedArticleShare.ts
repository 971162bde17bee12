/*
 * Turns a generated article into a page of the adviser's own, and that page into a card for
 * WeChat. The article and the share are requested together. The body is then cleaned, wrapped by
 * `genArticleHtml` and stored by `saveArticlePage`, and the id of the stored content goes into
 * both the link and the association. A missing article or a failed save ends in a refusal text
 * instead of a card.
 */
import { api, enumType } from "@/common";
import { cleanHtml } from "@/common/cleanHtml";
import type { ApiResult } from "@/net/call";
import { isReplyLost } from "@/net/normalizeReply";
import type { GeneratedArticle } from "@/net/records/GeneratedArticle";
import type { OwnerContent } from "@/net/records/OwnerContent";
import { shareOrigin } from "@/screen/services/shareOrigin";
import type { FeedShare, ShareRefusal, ShareRequest } from "./FeedShare";
import { genArticleHtml } from "./genArticleHtml";
import { recommendation } from "./recommendation";
import { saveArticlePage } from "./saveArticlePage";

const { SharePage, shareRegisterSource } = enumType;

/** Saves a generated article as one of the adviser's own pages, and returns the card that links to it. */
export async function generatedArticleShare({ item, user, start }: ShareRequest): Promise<FeedShare | ShareRefusal> {
  const [{ param: article, ...reply }, share] = await Promise.all([api.getGenArticleDetail(item.mediaId ?? ""), start()]);
  // The reply's own message is used only if the reply was lost. Any other reply without an article
  // gets the fixed text.
  if (!article) return { refusal: (isReplyLost(reply) && reply.msg) || "文章不存在" };
  const { data: content, msg: refusal = "" } = await saveContent(article);
  if (!content) return { refusal };

  const { title = "", summary, avatar } = article;
  const url = await share.link(SharePage.ASSISTANT, { ...shareOrigin(content.id, shareRegisterSource.FORWARD_ASSISTANT, user), title });
  return {
    share,
    title,
    text: summary || recommendation(user),
    img: avatar,
    url,
    association: { realm: "OWNER_CONTENT", entityId: content.id },
  };
}

/** Cleans the article first, because the platform takes its articles from many sources. */
async function saveContent(article: GeneratedArticle): Promise<ApiResult<OwnerContent>> {
  // `undefined` marks a cleaning that failed, so an article with an empty body can still be saved.
  const description = await cleanHtml(article.description ?? "").catch(() => undefined);
  if (description === undefined) return { success: false, msg: "保存失败" };
  const { title = "", avatar, attribute } = article;
  return saveArticlePage({
    description: genArticleHtml({ ...article, description }),
    title,
    authorName: attribute?.author?.name ?? "",
    avatar,
  });
}
