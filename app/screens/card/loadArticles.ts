import { api, asNumber } from "@/common";
import type { ApiResult } from "@/net/call";
import type { ArticleSummary } from "@/net/records/Article";
import type { Id } from "@/net/records/Id";

/** Loads articles by their numbers, or by the ids in shared links. The service doesn't accept numbers as text. */
export const loadArticles = (ids: readonly Id[]): Promise<ApiResult<ArticleSummary[]>> =>
  api.informationDetailList({ value: ids.map((id) => asNumber(id) ?? id) });
