import { enumType } from "@/common/enumType";
import type { Calendar } from "./calendar";
import { example, firstId } from "./examples";
import { investmentKindOf } from "./investmentKinds";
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

type Entry = Pick<Disclosure, "text" | "attachments">;

const review: Entry = { text: "托管银行完成例行复核，净值计算无差异。" };

const ofFixedIncome: readonly Entry[] = [
  {
    text: "本季度资产运行平稳，已按合同约定完成收益分配。",
    attachments: [
      { name: "季度运作报告", kind: "document" },
      { name: "收益分配示意图", kind: "picture" },
    ],
  },
  review,
  {
    text: "本季度到期的底层资产均已按时兑付，收回的资金按合同约定继续投资，管理人将持续跟踪并及时公告。",
    attachments: [{ name: "底层资产兑付情况", kind: "picture" }],
  },
];

const ofFunds: readonly Entry[] = [
  {
    text: "本季度运作报告已发布，包括净值变化、持仓分布和风险指标。",
    attachments: [
      { name: "季度运作报告", kind: "document" },
      { name: "持仓行业分布", kind: "picture" },
    ],
  },
  review,
  {
    text: "本次开放日的申购与赎回已全部确认，赎回款已划付，下一个开放日将提前十个工作日公告。",
    attachments: [{ name: "开放日安排", kind: "picture" }],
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
    .flatMap(({ id: productId, name }, index) => {
      const entries = investmentKindOf(name).isFund ? ofFunds : ofFixedIncome;
      return entries
        .slice(index % entries.length)
        .map((entry, quarter) => ({ productId, ...entry, time: calendar.daysAgoOnWorkday(index + 90 * quarter, 16, (7 * index) % 60) }));
    });
  return [...regular, { ...oldest, time: calendar.daysAgoOnWorkday(270, 16, 20) }].map((entry, index) => ({
    id: firstId.disclosure + index,
    ...entry,
  }));
}
