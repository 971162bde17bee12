/*
 * Shows the basic information with three fields, the last with a long text.
 */
import { ProductFields } from "./ProductFields";

const bodyFields = [
  { name: "产品类型", value: "集合资金信托计划" },
  { name: "发行规模", value: "3亿元" },
  { name: "资金用途", value: "用于长三角地区基础设施项目的建设与运营，按工程进度分期投放" },
];

export default {
  基本信息: <ProductFields bodyFields={bodyFields} />,
};
