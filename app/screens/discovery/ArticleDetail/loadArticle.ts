import { api } from "@/common";
import type { ApiResult } from "@/net/call";
import type { Article } from "@/net/records/Article";
import type { Id } from "@/net/records/Id";

/** The server still returns a withdrawn article, with another status. For a deleted one it returns only this message. */
const VALID = 1;
const DELETED = "没有该资讯信息!";

/** Returns no `article` if it was withdrawn or deleted. `type` is a value of `sourceType`. */
export async function loadArticle(value: Id, type?: number): Promise<ApiResult<{ article?: Article }>> {
  const { data: article, ...found } = await api.getDetailInfo({ value, type });
  if (!found.success && found.msg !== DELETED) return found;
  return { success: true, data: found.success && Number(article?.status) === VALID ? { article } : {} };
}
