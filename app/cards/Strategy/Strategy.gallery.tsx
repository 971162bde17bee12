import { Strategy } from "./Strategy";

const plan = {
  id: 1,
  name: "稳健成长组合",
  introduction: "以固定收益打底，权益类资产分批进入，适合三到五年不用的资金；每季度回顾一次比例，偏离超过一成时再平衡，并提前告知客户。",
  riskName: "稳健型,平衡型",
  totalAmount: 500,
};

export default {
  "基础方案，适合的客户": <Strategy data={plan} />,
  风险等级多于一行: <Strategy data={{ ...plan, riskName: "保守型,稳健型,平衡型,进取型,激进型,暂未评测的新客户" }} />,
  "客户的方案，配置金额": <Strategy data={{ ...plan, introduction: "现金与保障先行。" }} remarkType="amount" />,
  没有风险等级: <Strategy data={{ ...plan, riskName: "" }} />,
};
