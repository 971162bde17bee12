/*
 * Shows the card shortened, complete and without disclosures.
 */
import { Disclosure } from "./Disclosure";

const createTime = "2026-03-08 10:00:00";
/**
 * Four entries, one more than the card shows at first, so the first example hides one and offers
 * 查看更多.
 */
const disclosures = [
  { id: 1, introduction: "稳盈季季鑫一号 2025 年第四季度投资运作报告及持仓说明", createTime },
  { id: 2, introduction: "分红公告", createTime },
  { id: 3, introduction: "基金经理变更公告", createTime },
  { id: 4, introduction: "年度报告", createTime },
];
const product = { productId: 20001, productName: "稳盈季季鑫一号私募证券投资基金（机构专享份额）", disclosures };

export default {
  最近三条: <Disclosure data={product} />,
  全部: <Disclosure data={product} showMoreButton={false} />,
  没有披露: <Disclosure data={{ productId: 20002, productName: "启航混合策略" }} />,
};
