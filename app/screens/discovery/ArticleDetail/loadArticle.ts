import { readCardSetting } from "@/cards/SharePageModules/Card/cardSetting";
import { api } from "@/common";
import { answerOf } from "@/net/answerOf";
import type { ApiResult } from "@/net/call";
import type { Article } from "@/net/records/Article";
import type { Id } from "@/net/records/Id";

interface LoadedArticle {
  article: Article;
  /** The page for customers goes without the adviser's card. */
  hidesCard: boolean;
}

/** Of a withdrawn article the server still has a record, of a deleted one only these words. */
const VALID = 1;
const DELETED = "没有该资讯信息!";

/** Brings a record without an article where there is none any more. `type` is a `sourceType`. */
export async function loadArticle(value: Id, type?: number): Promise<ApiResult<Partial<LoadedArticle>>> {
  const { data: article, ...found } = await api.getDetailInfo({ value, type });
  if (!found.success && found.msg !== DELETED) return found;
  if (!found.success || !article || Number(article.status) !== VALID) return { success: true, data: {} };
  const { data: setting, ...reply } = answerOf(await readCardSetting({ realm: "ARTICLE", entityId: article.outId }));
  return { ...reply, data: { article, hidesCard: setting?.CARD === true } };
}
