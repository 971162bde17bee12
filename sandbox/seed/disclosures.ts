import { enumType } from "@/common/enumType";
import type { Calendar } from "./calendar";
import { firstId } from "./examples";
import type { Product } from "./products";

/** What the enterprise has told of a product since it was sold. */
export interface Disclosure {
  id: number;
  productId: number;
  text: string;
  time: number;
}

const texts = [
  "本季度资产运行平稳，已按合同约定完成收益分配。",
  "托管银行完成例行复核，净值计算无差异。",
  "底层项目已完成竣工验收，资金按计划回笼，预计下季度进入还款期，管理人将持续跟踪并及时公告。",
];

const { INVEST_SERVICE, INVEST_SERVICE_NEW } = enumType.productFirstProperty;

/** Every third investment has some, the newest first. */
export function seedDisclosures(products: Product[], calendar: Calendar): Disclosure[] {
  let id = firstId.disclosure;
  return products
    .filter(({ family }) => family === INVEST_SERVICE || family === INVEST_SERVICE_NEW)
    .filter((_product, index) => index % 3 === 0)
    .flatMap((product, index) =>
      texts
        .slice(index % texts.length)
        .map((text, quarter) => ({ id: id++, productId: product.id, text, time: calendar.daysAgo(index + 90 * quarter, 16) })),
    );
}
