import { enumType } from "@/common/enumType";
import type { Product } from "../seed/products";
import { manager, unitOf } from "../seed/productTexts";

const { INS_SERVICE, TRANSACTION_SERVICE } = enumType.productFirstProperty;

type Fact = [label: string, value: string];

const riskNames: Record<number, string> = { 1: "R1 低风险", 2: "R2 中低风险", 4: "R3 中风险", 8: "R4 中高风险", 16: "R5 高风险" };

/** By family; the others are investments. */
const priceLabels: Readonly<Record<number, string>> = { [INS_SERVICE]: "年缴保费", [TRANSACTION_SERVICE]: "服务费用" };

const priceOf = (product: Product): Fact => [priceLabels[product.family] ?? "起投金额", `${product.price} ${unitOf(product)}`];

/** What a customer looks at first. */
export function figuresOf(product: Product): Fact[] {
  const { annualReturn, term } = product;
  return [
    ...(annualReturn ? [["业绩比较基准", `${annualReturn}%`] as Fact] : []),
    ...(term ? [["期限", `${term} 个月`] as Fact] : []),
    priceOf(product),
  ];
}

export function factsOf(product: Product): Fact[] {
  return [
    ["产品编号", product.outId.toUpperCase()],
    ["风险等级", riskNames[product.riskValue] ?? "R3 中风险"],
    priceOf(product),
    ["募集规模", `${product.quota} 万元`],
    ["管理人", manager],
    ...(product.annualReturn ? [["付息方式", "按季付息，到期还本"] as Fact] : []),
  ];
}

export const highlights = [
  "底层资产分散，单一标的占比不超过 10%",
  "第三方银行托管，资金流向全程可查",
  "按季披露运作报告，专属理财师跟踪服务",
];
