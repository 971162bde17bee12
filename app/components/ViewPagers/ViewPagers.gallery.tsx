import { ViewPagers } from "./ViewPagers";

const pages = [
  ["了解客户", "先听客户讲家庭、事业和担心的事"],
  ["测评风险", "十分钟完成测评，结果一年内有效"],
  ["给出方案", "按目标拆分资金，说明每一部分的用途"],
].map(([title = "", text]) => ({
  title,
  content: <p style={{ margin: 0, padding: "32px 20px 44px", background: "#fff", textAlign: "center" }}>{text}</p>,
}));

export default {
  圆点: <ViewPagers pages={pages} />,
  标题: <ViewPagers pages={pages} indicator="title" />,
  标签: <ViewPagers pages={pages} indicator="tabs" />,
};
