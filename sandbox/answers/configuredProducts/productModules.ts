import dayjs from "dayjs";
import { enumType } from "@/common/enumType";
import type { ModuleCode } from "@/net/records/LayoutModel";
import type { ProductFile, ProductSection, ProductSectionContent, SectionField } from "@/net/records/ProductSection";
import type { RequestContext } from "../../platform/RequestContext";
import { investmentKindOf } from "../../seed/investmentKinds";
import { pictureOf } from "../../seed/pictureOf";
import type { Product } from "../../seed/products";
import { marketingCopyOf, raiseAccountsOf, sectionOf, termText } from "../../seed/productTexts";
import { kindOf, netValuesOf } from "../../selectors/products";
import { productFiles } from "../products/productFiles";
import { configuredValues } from "./configuredRecord";
import { moduleCodes } from "./productLayouts";

const { pdf, txt } = enumType.fileType;

/** The `moduleObjNo` of the basic facts. The app loads their fields with the `pageCode` "PRD-APPDETAIL". */
const FACTS_OBJECT_NO = "PRD";

type Contents = (product: Product, request: RequestContext) => ProductSectionContent[];

const contents: Readonly<Record<ModuleCode, Contents>> = {
  receive: (product, request) => [
    { marketingPoster: postersOf(product, request), productMarketingCopy: marketingCopyOf(product, kindOf(request.state, product)) },
  ],
  detail: (product) => [{ introduction: introductionOf(product) }],
  value: (product) =>
    netValuesOf(product)
      .toReversed()
      .map(({ date, netValueStr }) => ({ netValueDate: date, accumulatedNet: netValueStr })),
  basic: (product, { state }) => [{ ...configuredValues(product, state), ...factsOf(product) }],
  raise: (product) => raiseAccountsOf(product),
  train: (product, request) => [{ fileList: filesOf(product, request), advisorShareConfig: 0 }],
  attach: (product, request) => [
    { typeName: "产品资料", attachments: filesOf(product, request), advisorShareConfig: 1 },
    { typeName: "运作报告", attachments: reportsOf(product, request), advisorShareConfig: 1 },
    { typeName: "内部资料", attachments: internalFilesOf(product, request), advisorShareConfig: 0 },
  ],
};

/** Returns the requested page of a module's content. */
export function productModule(product: Product, moduleTypeId: unknown, request: RequestContext): ProductSection {
  const code = moduleCodes[Number(moduleTypeId) - 1];
  return { moduleObjNo: FACTS_OBJECT_NO, moduleContent: code && request.rowsPage(contents[code](product, request)).rows };
}

const { INTRODUCTION, REDEEM_RULE, RISK_INFO } = enumType.productTailType;

const introductionOf = (product: Product) => [INTRODUCTION, REDEEM_RULE, RISK_INFO].map(({ value }) => sectionOf(product, value)).join("");

/** The posters don't show the return, because private funds may not be advertised with it. */
const postersOf = ({ name, term, state }: Product, request: RequestContext) =>
  [name, `${termText(term!)} 从容以待`, "穿越周期的力量", "分散配置，长期陪伴", state === "on sale" ? "现已开放预约" : "感谢信任"].map(
    (title) => request.picture(pictureOf("poster", title)),
  );

const filesOf = (product: Product, request: RequestContext): ProductFile[] =>
  productFiles(product, request).map(({ fileUrl: url, fileName, fileType, snapFile }) => ({
    fileType,
    fileName,
    name: fileName,
    url,
    snapFile,
  }));

const brochureOf = ({ outId }: Product, { origins: { pagesOrigin } }: RequestContext) => `${pagesOrigin}/media/product/${outId}.pdf`;

/** Returns the reports of the last seven quarters, newest first. */
const reportsOf = (product: Product, request: RequestContext): ProductFile[] =>
  Array.from({ length: 7 }, (_, index) => {
    const now = dayjs();
    const lastMonth = now.startOf("month").subtract((now.month() % 3) + 1 + 3 * index, "month");
    const fileName = `${lastMonth.year()}年第${"一二三四"[Math.floor(lastMonth.month() / 3)]}季度运作报告`;
    return { fileType: pdf, fileName, url: brochureOf(product, request) };
  });

/** The second file has a very long name, to test the layout. */
const internalFilesOf = (product: Product, request: RequestContext): ProductFile[] => [
  { fileType: txt, name: "常见问题与话术", url: brochureOf(product, request) },
  {
    fileType: pdf,
    fileName: `${product.name}投资者适当性匹配与双录操作指引（供理财师内部学习，请勿外传）`,
    url: brochureOf(product, request),
  },
];

const factsOf = (product: Product) => ({
  netValue: netValuesOf(product).at(-1)!.netValueStr,
  scope: investmentKindOf(product.name).scope,
  strategy: investmentKindOf(product.name).strategy,
  fees: "认购费 1%，不计入认购金额\n管理费 1.5%/年，按日计提，按季支付\n托管费 0.05%/年\n业绩报酬：赎回时对超过 6% 的年化收益提取 20%",
});

const fact = (name: string, label: string, inline = 0): SectionField => ({ name, label, inline });

const facts = [
  fact("name", "产品名称"),
  fact("netValue", "最新净值"),
  fact("annualReturn", "近一年收益"),
  fact("term", "封闭期"),
  fact("minBuyMoney", "起投金额"),
  fact("publishScale", "发行规模"),
  fact("establish", "已募集金额"),
  fact("riskLevel", "风险等级"),
  fact("manager", "管理人"),
  fact("custodian", "托管机构"),
  fact("scope", "投资范围", 1),
  fact("strategy", "投资策略", 1),
  fact("fees", "费用说明", 1),
];

/** Returns the fields of the basic facts in the order of the page. */
export const factFields = (pageCode: unknown): SectionField[] => (pageCode === `${FACTS_OBJECT_NO}-APPDETAIL` ? facts : []);
