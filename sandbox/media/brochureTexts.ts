import { enumType } from "@/common/enumType";
import { factsOf } from "../pages/productFacts";
import type { State } from "../seed";
import { affairsKindOf, affairsSteps } from "../seed/affairsKinds";
import { insuranceKindOf, insuranceTermsOf } from "../seed/insuranceKinds";
import type { Product } from "../seed/products";
import { highlightsOf, priceText } from "../seed/productTexts";

const { INS_SERVICE, TRANSACTION_SERVICE } = enumType.productFirstProperty;

export interface BrochureTexts {
  title: string;
  facts: { heading: string; rows: readonly (readonly [label: string, value: string])[] };
  points: { heading: string; lines: readonly string[] };
  notes: { heading: string; paragraphs: readonly string[] };
}

/** Returns the texts of a product's document: those of its page for customers, and notes to read before signing. */
export function brochureTexts(product: Product, state: State): BrochureTexts {
  if (product.family === INS_SERVICE) return insuranceTexts(product);
  if (product.family === TRANSACTION_SERVICE) return affairsTexts(product);
  return {
    title: "产品说明书",
    facts: { heading: "产品要素", rows: factsOf(product, state) },
    points: { heading: "产品亮点", lines: highlightsOf(product) },
    notes: { heading: "风险揭示", paragraphs: investmentRisks },
  };
}

const investmentRisks = [
  "本产品不保证本金和收益。预期收益率和业绩比较基准不构成对收益的承诺，投资者应在充分了解产品风险后审慎决定。",
  "市场风险：受宏观经济、货币政策与行业周期影响，底层资产的价格可能波动，从而影响产品净值。",
  "流动性风险：封闭期内不可赎回，请以短期内不需使用的资金参与。",
  "信用风险：如底层资产的债务人未能按时足额履约，投资者可能延期收到款项或遭受损失。",
];

const insuranceTexts = ({ name }: Product): BrochureTexts => ({
  title: "保险条款",
  facts: { heading: "投保须知", rows: insuranceTermsOf(name) },
  points: { heading: "保障责任", lines: insuranceKindOf(name).covers.map(([cover, benefit]) => `${cover}：${benefit}`) },
  notes: {
    heading: "重要提示",
    paragraphs: [
      "如实告知：投保时请如实填写健康状况等信息。故意或因重大过失未如实告知的，保险公司可能解除合同或不承担给付责任。",
      "犹豫期：自签收保险合同之日起 15 天内可以解除合同，保险公司退还已交保费。",
      "退保：犹豫期后解除合同，退还的是保单的现金价值，可能低于已交保费。",
      ...(/分红|万能/.test(name) ? ["收益：分红与超过最低保证利率的结算利息是不确定的，以往的水平不代表将来。"] : []),
      "保障责任、责任免除与费率以保险合同为准。",
    ],
  },
});

function affairsTexts(product: Product): BrochureTexts {
  const { name, outId } = product;
  const { country, labels } = affairsKindOf(name);
  return {
    title: "服务手册",
    facts: {
      heading: "服务内容",
      rows: [
        ["服务编号", outId.toUpperCase()],
        ...(country ? [["目的地", country] as const] : []),
        ["服务内容", labels.join("、")],
        ["服务费用", `${priceText(product)}起`],
      ],
    },
    points: { heading: "办理流程", lines: affairsSteps },
    notes: {
      heading: "服务说明",
      paragraphs: [
        "服务范围、费用与付款方式以双方签订的服务协议为准。",
        "需要政府部门、学校或医院等机构审核的事项，结果由该机构决定，我们不作承诺。",
        "您提供的资料仅用于办理本项服务，未经您同意不会提供给无关的第三方。",
      ],
    },
  };
}
