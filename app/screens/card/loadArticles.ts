import { api, safeParse } from "@/common";
import type { ApiResult } from "@/net/call";
import type { ArticleSummary } from "@/net/records/Article";
import type { Id } from "@/net/records/Id";

/** Loads articles by their numbers, which the service doesn't accept as text, or by the ids in shared links. */
export const loadArticles = (ids: readonly Id[]): Promise<ApiResult<ArticleSummary[]>> =>
  api.informationDetailList({ value: ids.map((id) => safeParse.number(id) ?? id) });
