/*
 * Shows `PersonHead` with three columns and with two. The fact that is `undefined` appears as a
 * dash.
 */
import { PersonHead } from "./PersonHead";

const [talk, converted] = ["2026-03-08 15:30", "2026-03-09 10:00"];

export default {
  客户: <PersonHead name="王建国" status="已实名" columns={3} facts={{ 最近沟通: talk, 注册来源: "自有资源", 注册时间: "2025-11-02" }} />,
  线索: (
    <PersonHead
      name="小确幸"
      status="已转化"
      columns={2}
      facts={{ 最近沟通: talk, 转化方式: "手动转化", 转化时间: converted, 转化客户: undefined }}
    />
  ),
};
