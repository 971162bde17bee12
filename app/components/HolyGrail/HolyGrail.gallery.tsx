import { HolyGrail } from "./HolyGrail";

const white = { background: "#fff" };

export default {
  三个数字: (
    <HolyGrail
      style={white}
      data={{
        left: { value: "4.20%", name: "业绩比较基准" },
        middle: { value: "180天", name: "期限" },
        right: { value: "10万元", name: "起投金额" },
      }}
    />
  ),
  两个数字: (
    <HolyGrail style={white} data={{ left: { value: "128", name: "成交金额(万元)" }, right: { value: "2024-10-03", name: "团期" } }} />
  ),
  带说明: (
    <HolyGrail
      style={{ ...white, height: 84 }}
      data={{
        left: { value: "1.0826", name: "单位净值", subName: "截至 9月12日" },
        middle: { value: "+0.35%", name: "日涨跌", valueStyle: { color: "var(--color-danger)" } },
        right: { value: "+8.26%", name: "成立以来" },
      }}
    />
  ),
};
