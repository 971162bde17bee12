import { asString } from "@/common/asString";
import { env } from "@/common/env";
import { insurancePage } from "@/net/links";

/** What the insurance site tells of a policy. Nothing in it is sure to be there. */
export type PolicyOfPage = Readonly<Record<string, unknown>>;

const TAIL = 4;

/** What its owner gets: the way to the report on the policy. */
export function policyCard(policy: PolicyOfPage, entId: number | undefined) {
  const { actionType, policyId } = policy;
  const text = (name: string) => asString(policy[name]) ?? "";
  return {
    text: `Hi${text("ownerName")}, 您的保单报告已生成${text("policyCode").slice(-TAIL)}, 请点击查看详情`,
    img: env.kro.insH5 + text("shareImg"),
    url: insurancePage("/net/verify", { actionType, entId, policyId }),
    title: `【保单详情】${text("productName")}`,
  };
}
