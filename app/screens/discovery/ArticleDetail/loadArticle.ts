import { api } from "@/common";
import type { ApiResult } from "@/net/call";
import type { Article } from "@/net/records/Article";
import type { Id } from "@/net/records/Id";

/** Of a withdrawn article the server still has a record, of a deleted one only these words. */
const VALID = 1;
const DELETED = "没有该资讯信息!";

/** Brings a record without an article where there is none any more. `type` is a `sourceType`. */
export async function loadArticle(value: Id, type?: number): Promise<ApiResult<{ article?: Article }>> {
  const { data: article, ...found } = await api.getDetailInfo({ value, type });
  if (!found.success && found.msg !== DELETED) return found;
  return { success: true, data: found.success && Number(article?.status) === VALID ? { article } : {} };
}
