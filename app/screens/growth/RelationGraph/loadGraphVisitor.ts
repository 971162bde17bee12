/*
 * Looks up one investor's details and then, by the `unionId` in them, the id that opens the
 * visitor's own page. The requests run one after the other because the second needs the first
 * one's result, and either can end the lookup with a message.
 */
import { api, asString } from "@/common";
import type { User } from "@/common/User";
import type { ApiResult } from "@/net/call";
import { normalizeReply } from "@/net/normalizeReply";
import type { GraphInvestorDetail } from "@/net/records/GraphInvestor";

export interface GraphVisitor extends GraphInvestorDetail {
  /** By which the visitor's own page opens. The graph doesn't know it. */
  wechatId: string;
}

export async function loadGraphVisitor({ outId, entId }: User, investorId: string): Promise<ApiResult<GraphVisitor>> {
  const { success: isKnown, msg, ...detail } = await api.getMarketingDetail({ advisorId: outId, groupId: entId, investorId });
  const unionId = asString(detail.unionId);
  // The server's message is used only if `success` is exactly false and `msg` isn't empty.
  if (!unionId) return { success: false, msg: (isKnown === false && msg) || "未查到用户信息" };

  const { success, data: wechatId, msg: refusal } = normalizeReply(await api.getWechatInfoIdByUnionId(unionId));
  if (!success || !wechatId) return { success: false, msg: (!success && refusal) || "该微信用户不存在" };
  return { success: true, data: { ...detail, unionId, wechatId: String(wechatId) } };
}
