import { api, asArray } from "@/common";
import type { ApiResult } from "@/net/call";
import { normalizeReply } from "@/net/normalizeReply";
import type { ContentCategory } from "@/net/records/FeedItem";

/** A category of the feed. Without an `id`, it contains all entries. */
export type FeedCategory = Pick<ContentCategory, "name"> & Partial<Pick<ContentCategory, "id">>;

export const all: FeedCategory = { name: "全部" };

/** Loads the categories of the feed. A single request is enough, because no enterprise has a hundred categories. */
export async function loadFeedCategories(): Promise<ApiResult<FeedCategory[]>> {
  const { data, ...reply } = normalizeReply(await api.getV2ContentCategoryList({ pageSize: 100 }));
  return { ...reply, data: reply.success ? [all, ...asArray(data)] : undefined };
}
