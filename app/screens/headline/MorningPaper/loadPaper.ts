import type { ServicePlace } from "@/cards/SharePageModules/Product/PageServices";
import { api, enumType, listOf } from "@/common";
import { answerOf } from "@/net/answerOf";
import type { ApiResult } from "@/net/call";
import type { Headline } from "@/net/records/Headline";
import type { Id } from "@/net/records/Id";
import { dayOfPaper, type PaperParts } from "./paperBlocks";

/** The paper with what the adviser has made of it; the latest one unless an id is given. */
export async function loadPaper(id: Id | undefined, token: string | null): Promise<ApiResult<Headline>> {
  if (id) return paperOf(await api.getHeadline({ token, headlineId: id }));
  const { data: latest, msg } = paperOf(await api.getLatestHeadline());
  return latest?.id ? loadPaper(latest.id, token) : { success: false, msg: msg || "请求失败" };
}

function paperOf(reply: Awaited<ReturnType<typeof api.getHeadline>>): ApiResult<Headline> {
  const { success, data, msg } = answerOf(reply);
  return { success: success && Boolean(data?.headline), data: success ? data?.headline : undefined, msg };
}

/** Of the paper's day. The paper does without those that can't be had. */
export async function loadQuotes(headline: Headline): Promise<Pick<PaperParts, "quotes">> {
  const { success, data } = answerOf(await api.getStock({ date: dayOfPaper(headline) }));
  return { quotes: success ? listOf(data) : [] };
}

export async function loadPermission(): Promise<Pick<PaperParts, "mayComment">> {
  const { success, data } = answerOf(await api.getEntrusmentStatus({ entrustmentType: "HEADLINE_COMMENT" }));
  return { mayComment: success && data === "PUBLISHED" };
}

export const servicesBelow = ({ id: entityId }: Headline): ServicePlace => ({
  entries: [{ position: "ARTICLE", positionEntity: { realm: "HEADLINE", entityId } }, "HEADLINE"],
  picker: { type: enumType.type.morningPaper, entityId },
});
