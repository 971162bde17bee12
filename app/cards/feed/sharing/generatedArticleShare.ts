import { api, enumType } from "@/common";
import type { GeneratedArticle } from "@/net/records/GeneratedArticle";
import type { OwnerContent } from "@/net/records/OwnerContent";
import { shareOrigin } from "@/screen/services/shareOrigin";
import type { FeedShare, ShareRefusal, ShareWish } from "./FeedShare";
import { genArticleHtml } from "./genArticleHtml";
import { uploadArticleHtml } from "./uploadArticleHtml";

const { SharePage, shareRegisterSource } = enumType;

/** An article that the platform has written goes out as a page of the adviser's own. */
export async function generatedArticleShare({ item, user, start }: ShareWish): Promise<FeedShare | ShareRefusal> {
  const [{ param: article }, share] = await Promise.all([api.getGenArticleDetail(item.mediaId ?? ""), start()]);
  if (!article) return { refusal: "文章不存在" };
  const content = await saveContent(article);
  if (!content) return { refusal: "保存失败" };

  const { title = "", summary, avatar } = article;
  const url = await share.link(SharePage.ASSISTANT, { ...shareOrigin(content.id, shareRegisterSource.FORWARD_ASSISTANT, user), title });
  const adviser = user.name || user.enterpirseName || "您的理财师";
  const text = summary || `${adviser}为您推荐了一篇文章，快来查看吧！`;
  return { share, title, text, img: avatar, url, association: { realm: "OWNER_CONTENT", entityId: content.id } };
}

async function saveContent(article: GeneratedArticle): Promise<OwnerContent | undefined> {
  const address = await uploadArticleHtml(genArticleHtml(article));
  if (!address) return undefined;
  const { title = "", avatar, attribute } = article;
  const authorName = attribute?.author?.name ?? "";
  const { success, param } = await api.saveOwnerContent({ uri: { input: address, output: address }, title, authorName, avatar });
  return success ? param : undefined;
}
