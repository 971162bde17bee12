import { enumType } from "@/common/enumType";
import { formatUnit } from "@/common/objectUtils/amounts";
import { isFund } from "@/common/productItemModel/ProductFields";
import type { RaiseAccount } from "@/net/records/Product";
import type { Product } from "./products";

const { WAN_YUAN, WAN_CURRENCY } = enumType.reservationType.unit;
const { RISK_INFO, INTRODUCTION, TRANSFER_RULE, REDEEM_RULE, BONUS_INFO } = enumType.productTailType;

/** The company that manages all products, and the bank that holds their money. */
export const manager = "天维财富管理有限公司";
export const custodian = "海岸银行上海分行";

const reviews = [
  "底层资产分散，运作透明，适合作为家庭资产的稳健部分",
  "管理人从业十五年，历史项目全部按期兑付",
  "量价与基本面因子并重，回撤控制优于同类平均",
  "期限灵活，收益来源清晰，可与保险金信托搭配",
];

/** Returns the one-line review that lists show. */
export const reviewOf = ({ id }: Product): string => reviews[id % reviews.length]!;

const riskNames: Readonly<Record<number, string>> = {
  1: "R1 低风险",
  2: "R2 中低风险",
  4: "R3 中风险",
  8: "R4 中高风险",
  16: "R5 高风险",
};

/** Returns the name of the product's risk level. The risk levels of customers have other names. */
export const productRiskName = ({ riskValue }: Pick<Product, "riskValue">): string => riskNames[riskValue] ?? "-";

/** Returns the unit of the product's price and of the reserved amounts. */
export const unitOf = ({ currency }: Pick<Product, "currency">): string =>
  formatUnit({ unit: currency ? WAN_CURRENCY : WAN_YUAN, currency });

/**
 * Returns the names of a product's figures, as in the app's lists. For a fund, `annualReturn` is the return of the last year;
 * for other investments it is only a target.
 */
export function figureNamesOf(kind: number) {
  if (isFund({ property: kind })) return { annualReturn: "近一年收益", term: "封闭期" };
  return { annualReturn: kind === enumType.productType.TRUST_PLAN ? "预期年化收益率" : "业绩比较基准", term: "期限" };
}

export function marketingCopyOf({ name, annualReturn, term, price, currency }: Product, kind: number): string {
  const names = figureNamesOf(kind);
  return `【${name}】本周开放预约！\n${names.annualReturn} ${annualReturn}%，${names.term} ${term} 个月，${price} ${unitOf({ currency })}起投。\n第三方银行托管，按季披露运作报告，额度有限，欢迎随时找我了解。`;
}

const list = (texts: string[]) => `<ul>${texts.map((text) => `<li>${text}</li>`).join("")}</ul>`;

const risks = list([
  "本产品不保证本金和收益，预期收益率和业绩比较基准不构成对收益的承诺。",
  "市场风险：受宏观经济与行业周期影响，底层资产价格可能波动。",
  "流动性风险：封闭期内不可赎回，请以短期内不需使用的资金参与。",
  "信用风险：如债务人未能按时足额履约，投资者可能延期收到款项。",
]);

const sections: Readonly<Record<string, (product: Product) => string>> = {
  [RISK_INFO.value]: () => `<h3>风险揭示</h3>${risks}`,
  [INTRODUCTION.value]: ({ name, quota, currency }) =>
    `<h3>${name}</h3><p>募集规模 ${quota} ${unitOf({ currency })}，由${manager}担任管理人，资金在第三方银行托管。</p>${list([
      "底层资产为核心城市的基础设施收益权，单一标的占比不超过 10%",
      "设置资金归集账户与差额补足安排",
      "每季度披露运作报告，重大事项两个工作日内公告",
    ])}`,
  [TRANSFER_RULE.value]: () => "<p>持有满 6 个月后可在合格投资者之间转让，转让须经管理人书面同意，手续费为转让金额的 0.1%。</p>",
  [REDEEM_RULE.value]: () => "<p>每季度首月的前五个工作日开放认购与赎回，赎回款在确认后七个工作日内到账。</p>",
  [BONUS_INFO.value]: () => "<p>按季分配收益，于每季度末后十个工作日内划入投资者账户。</p>",
};

/** Returns a section of the product's page as HTML. `type` is a value of `productTailType`. */
export const sectionOf = (product: Product, type: string): string => sections[type]?.(product) ?? "";

export const repayWayOf = ({ termType }: Product): string =>
  termType === enumType.product.termType.PERIODIC.value ? "按月付息，到期还本" : "到期一次性还本付息";

/** Returns the accounts that receive the customers' payments. Only the first one asks for a note in the payment. */
export const raiseAccountsOf = ({ id, name }: Product): RaiseAccount[] => [
  {
    accountName: `${name}募集专户`,
    bankName: "海岸银行上海陆家嘴支行",
    accountNo: `6222 0210 0100 ${id}`,
    relationNo: "102290024433",
    memo: "投资者姓名 + 产品名称",
  },
  { accountName: `${name}募集专户`, bankName: "云桥银行上海分行营业部", accountNo: `1219 0888 ${id}`, memo: "" },
];
