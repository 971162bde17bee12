import type { PlanCategory, PlanProduct } from "@/net/records/AssetsPlan";
import { planDetail } from "../answers/assetPlans/planRecord";
import { escapeText } from "../pictures/svgPicture";
import type { State } from "../seed";
import { adviserOfLink } from "../selectors/advisers";
import { adviserCard } from "./adviserCard";
import { gonePage } from "./gonePage";
import { riskWarning } from "./notice";
import { sitePage } from "./sitePage";

/** Returns the page of an asset plan. It shows amounts only if an adviser has entered a total. */
export function planPage(query: URLSearchParams, state: State): string {
  const adviser = adviserOfLink(state, query);
  const plan = state.assetPlans.find(({ outId }) => outId === query.get("value"));
  if (!plan) return gonePage("资产配置", "请向您的理财师索取最新的方案。", { adviser });
  const { name, introduction = "", totalAmount, riskName, categoryList = [] } = planDetail(plan, state);
  const facts = [totalAmount && `总额 ${totalAmount} 万元`, riskName && `适合${riskName.replaceAll(",", "、")}投资者`].filter(Boolean);
  const body = `${adviserCard(adviser)}<section>
<h1>${escapeText(name)}</h1>
<p>${escapeText(introduction)}</p>
<small>${facts.join("　")}</small>
</section>
<section>${categoryList.map((category) => categoryPart(category, Boolean(totalAmount))).join("")}${riskWarning}</section>`;
  return sitePage({ title: name, body, style: "h1 + p { white-space: pre-line; }\ntd + td { text-align: right; white-space: nowrap; }" });
}

function categoryPart({ categoryName, ratio, productList = [] }: PlanCategory, showsAmounts: boolean): string {
  const row = ({ productName, amount, currencyStr }: PlanProduct) =>
    `<tr><td>${escapeText(productName)}</td>${showsAmounts ? `<td>${amount} ${currencyStr}</td>` : ""}</tr>`;
  return `<h2>${escapeText(categoryName)} ${ratio}%</h2><table>${productList.map(row).join("")}</table>`;
}
