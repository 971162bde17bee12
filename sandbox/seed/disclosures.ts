import { enumType } from "@/common/enumType";
import type { Calendar } from "./calendar";
import { example, firstId } from "./examples";
import type { Product } from "./products";

/** News for the customers who have bought an investment. */
export interface Disclosure {
  id: number;
  productId: number;
  text: string;
  time: number;
  attachments?: DisclosedFile[];
}

export interface DisclosedFile {
  name: string;
  /** A picture is drawn from the file's name. A document is the product's brochure. */
  kind: "picture" | "document";
}

const entries: Pick<Disclosure, "text" | "attachments">[] = [
  {
    text: "本季度资产运行平稳，已按合同约定完成收益分配。",
    attachments: [
      { name: "季度运作报告", kind: "document" },
      { name: "收益分配示意图", kind: "picture" },
    ],
  },
  { text: "托管银行完成例行复核，净值计算无差异。" },
  {
    text: "底层项目已完成竣工验收，资金按计划回笼，预计下季度进入还款期，管理人将持续跟踪并及时公告。",
    attachments: [{ name: "竣工验收现场", kind: "picture" }],
  },
];

/** The first product has one disclosure more than its page shows at first. */
const oldest = { productId: example.investmentProduct.id, text: "产品正式成立，募集资金已全部划入托管账户。" };

const { INVEST_SERVICE, INVEST_SERVICE_NEW } = enumType.productFirstProperty;

/** Every third investment has disclosures, the newest first. */
export function seedDisclosures(products: Product[], calendar: Calendar): Disclosure[] {
  const regular = products
    .filter(({ family }) => family === INVEST_SERVICE || family === INVEST_SERVICE_NEW)
    .filter((_product, index) => index % 3 === 0)
    .flatMap((product, index) =>
      entries
        .slice(index % entries.length)
        .map((entry, quarter) => ({ productId: product.id, ...entry, time: calendar.daysAgo(index + 90 * quarter, 16) })),
    );
  return [...regular, { ...oldest, time: calendar.daysAgo(270, 16) }].map((entry, index) => ({ id: firstId.disclosure + index, ...entry }));
}
