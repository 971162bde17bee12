import { env } from "@/common/env";
import { asString } from "@/common/outsideValues";
import { insurancePage } from "@/net/links";

/** A policy as the insurance site sends it. Any field may be missing. */
export type PolicyOfPage = Readonly<Record<string, unknown>>;

const VISIBLE_CODE_LENGTH = 4;

/** Returns the link card for the policy's owner, which opens the policy's report. */
export function policyCard(policy: PolicyOfPage, entId: number | undefined) {
  const { actionType, policyId } = policy;
  const text = (name: string) => asString(policy[name]) ?? "";
  return {
    text: `Hi${text("ownerName")}, 您的保单报告已生成${text("policyCode").slice(-VISIBLE_CODE_LENGTH)}, 请点击查看详情`,
    img: env.kro.insH5 + text("shareImg"),
    url: insurancePage("/net/verify", { actionType, entId, policyId }),
    title: `【保单详情】${text("productName")}`,
  };
}
