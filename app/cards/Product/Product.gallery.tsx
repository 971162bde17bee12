/*
 * Examples of the product row, grouped under a description of each state. `draw` lays changes over
 * one complete trust and computes the figures from the result, so row and figures describe the
 * same product. The last two examples pass product and model separately, as their figures don't
 * come from the product.
 */
import { productItemModel } from "@/common";
import { Product } from "./Product";

const trust = {
  id: 1,
  name: "稳盈季季鑫一号集合资金信托计划",
  property: 2,
  status: 1,
  annualReturn: "5.2%-6.0%",
  minAmount: 100,
  currencyUnit: "万元",
  term: "12个月",
  productReview: "底层资产为长三角城投债，适合稳健型客户作为季度现金管理",
};

const draw = (changed: Partial<typeof trust>, showRecommend = false) => {
  const product = { ...trust, ...changed };
  return <Product product={product} model={productItemModel.toModel(product)} showRecommend={showRecommend} />;
};

const longName = "恒远私募股权投资母基金第三期（医疗健康与先进制造双主题专项）份额";
const achieved = (
  <span key="achieved" style={{ color: "var(--color-primary)" }}>
    96.5万
  </span>
);
/**
 * Values and labels are matched by position, so the coloured element belongs to 业绩.
 */
const achievement = [
  ["1,200万", achieved, "王建国"],
  ["签约金额", "业绩", "投资人"],
] as const;

export default {
  预热中与募集中: (
    <>
      {draw({ status: 0 })}
      {draw({ name: longName, property: 3 }, true)}
    </>
  ),
  "募集结束，已清算，没有点评": (
    <>
      {draw({ status: 2, name: longName })}
      {draw({ status: 3, productReview: "" }, true)}
    </>
  ),
  没有数字的产品: <Product product={{ name: "" }} model={productItemModel.toModel({})} />,
  "不是产品的数字，按下没有反馈": <Product product={{ name: "稳盈季季鑫一号" }} model={achievement} enabled={false} />,
};
