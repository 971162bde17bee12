import { api } from "@/common";
import type { ApiResult } from "@/net/call";
import type { Article } from "@/net/records/Article";
import type { Id } from "@/net/records/Id";

/** The status of a published article. The server also returns withdrawn articles, with another status. */
const VALID = 1;
/** The error message for a deleted article. */
const DELETED = "没有该资讯信息!";

/** Returns no `article` if it was withdrawn or deleted. `type`, a value of `sourceType`, determines from which service it is loaded. */
export async function loadArticle(value: Id, type?: number): Promise<ApiResult<{ article?: Article }>> {
  const { data: article, ...found } = await api.getDetailInfo({ value, type });
  if (!found.success && found.msg !== DELETED) return found;
  return { success: true, data: found.success && Number(article?.status) === VALID ? { article } : {} };
}
