/*
 * Examples of the configurable product row: a usual product, one with overlong texts, and two with
 * gaps. All share one layout except the last, whose empty layout fills no places from the
 * product's fields.
 */
import type { LayoutField } from "@/net/records/LayoutField";
import { ProductNew } from "./ProductNew";

const open = () => {};

const field = (fieldCode: string, fieldKey: string, fieldName: string): LayoutField => ({ fieldCode, fieldKey, fieldName, objNo: "OBJ1" });

/**
 * Each entry links a place in the row, the first argument, to a key of `objContent`, the second.
 * The keys must match those of the products below.
 */
const layout = [
  field("title", "name", "产品名称"),
  field("stress_one", "rate", "业绩比较基准"),
  field("stress_two", "publishScale", "发行规模"),
  field("assist_one", "term", "期限"),
  field("assist_two", "risk", "风险等级"),
  field("assist_three", "highlight", "亮点"),
];

/**
 * `highlight` has no value here, so its chip is left out. `term` and `status` come with a ready
 * text in a field ending in `Str`.
 */
const product = {
  no: "CP1",
  objContent: {
    name: "稳盈季季鑫一号",
    rate: "5.2%",
    publishScale: 150000,
    term: 12,
    termStr: "12个月",
    risk: "R2 中低风险",
    status: 1,
    statusStr: "募集中",
  },
};

const wordy = {
  ...product.objContent,
  name: "恒远私募股权投资母基金第三期（医疗健康与先进制造双主题专项）份额",
  rate: "3.80%-12.00%（浮动）",
  highlight: "季度分红，提前三个工作日预约即可赎回，不收取退出费用",
  status: 2,
  statusStr: "募集结束",
};

export default {
  企业配置的布局: <ProductNew product={product} invStyleRes={layout} onPress={open} />,
  文字过长: <ProductNew product={{ no: "CP2", objContent: wordy }} invStyleRes={layout} onPress={open} />,
  "没有数值，没有布局": (
    <>
      <ProductNew product={{ no: "CP3", objContent: { name: "待完善的产品" } }} invStyleRes={layout} onPress={open} />
      <ProductNew product={product} invStyleRes={[]} onPress={open} />
    </>
  ),
};
