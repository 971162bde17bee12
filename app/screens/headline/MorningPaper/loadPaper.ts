import type { ServicePlace } from "@/cards/SharePageModules/Product/PageServices";
import { api, enumType } from "@/common";
import type { ApiResult } from "@/net/call";
import { normalizeReply } from "@/net/normalizeReply";
import type { Headline } from "@/net/records/Headline";
import type { Id } from "@/net/records/Id";
import { refusedReply } from "@/net/refusedReply";
import { dependsOn } from "@/net/sourceCalls";
import { dayOfPaper } from "./paperBlocks";

/** Loads a paper with the adviser's changes. Without an id, it first looks up the id of the latest paper. */
export async function loadPaper(id: Id | undefined, token: string | null): Promise<ApiResult<Headline>> {
  dependsOn("getHeadline");
  if (id) return readPaper(await api.getHeadline({ token, headlineId: id }));
  const { data: latest, ...reply } = readPaper(await api.getLatestHeadline());
  if (latest?.id) return loadPaper(latest.id, token);
  const msg = reply.msg || "请求失败";
  return reply.success ? refusedReply(msg) : { ...reply, msg };
}

function readPaper(reply: Awaited<ReturnType<typeof api.getHeadline>>): ApiResult<Headline> {
  const { data, ...answer } = normalizeReply(reply);
  if (!answer.success) return answer;
  return data?.headline ? { ...answer, data: data.headline } : refusedReply(answer.msg);
}

/** Loads the market indexes of the paper's day. */
export const loadQuotes = (headline: Headline) => api.getStock({ date: dayOfPaper(headline) });

/** `data` is "PUBLISHED" if the adviser may comment on the paper. */
export const loadCommentPermission = () => api.getEntrusmentStatus({ entrustmentType: "HEADLINE_COMMENT" });

export const servicesBelow = ({ id: entityId }: Headline): ServicePlace => ({
  entries: [{ position: "ARTICLE", positionEntity: { realm: "HEADLINE", entityId } }, "HEADLINE"],
  picker: { type: enumType.type.morningPaper, entityId },
});
