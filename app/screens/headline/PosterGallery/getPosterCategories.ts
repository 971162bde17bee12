import { asArray } from "@/common/asArray";
import { api } from "@/net/api";
import type { ApiResult } from "@/net/call";
import { normalizeReply } from "@/net/normalizeReply";
import type { PosterCategory } from "@/net/records/Poster";

/** Loads all categories as one page, because no enterprise has more than 100. */
export async function getPosterCategories(): Promise<ApiResult<PosterCategory[]>> {
  const { data, ...reply } = normalizeReply(await api.listPosterCategory({ status: "INITIALIZED", pageSize: 100 }));
  return { ...reply, data: reply.success ? asArray(data?.content) : undefined };
}
