import { FieldItem } from "./FieldItem";

const third = { flex: 1 };

export default {
  一行三个数字: (
    <div style={{ display: "flex", padding: 14, background: "#fff" }}>
      <FieldItem data={{ upper: "3,200", under: "预约金额(万元)" }} textAlign="left" styles={third} />
      <FieldItem data={{ upper: <span style={{ color: "var(--color-main)" }}>12.6</span>, under: "咨询费(万元)" }} styles={third} />
      <FieldItem data={{ upper: "已结算", under: "状态" }} textAlign="right" styles={third} />
    </div>
  ),
};
