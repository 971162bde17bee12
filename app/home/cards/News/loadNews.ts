import { api } from "@/common";
import type { ApiResult } from "@/net/call";
import type { ArticleCategory, ArticleRow } from "@/net/records/Article";

/** How many articles of a category stand on the card. */
export const SHOWN = 5;

export interface News {
  category: ArticleCategory[];
  /** The reply for each category, also a failed one. */
  contents: ApiResult<ArticleRow[]>[];
}

export async function loadNews(): Promise<ApiResult<News>> {
  const { success, data } = await api.listArticleCategory();
  if (!success) return { success };
  const category = (data ?? []).filter(({ visible }) => visible);
  const ask = ({ id }: ArticleCategory) => api.getContentList({ categoryId: id, pageNo: 1, pageSize: SHOWN });
  return { success, data: { category, contents: await Promise.all(category.map(ask)) } };
}
