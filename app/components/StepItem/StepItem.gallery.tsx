/*
 * Examples of a two-step timeline, with the default first line and with a higher one. A
 * `firstLine` of 32 puts the 8px dot at (32 - 8) / 2 = 12px, instead of 6px for the default of 20.
 */
import { StepItem } from "./StepItem";

const white = { background: "#fff" };

export default {
  "两步，最后一步没有线": (
    <>
      <StepItem style={white} stepItem="2026-03-08 15:30 浏览了：财经早报：央行公布一季度货币政策执行报告，强调保持流动性合理充裕" />
      <StepItem style={white} stepItem="2026-03-07 09:05 浏览了：智能名片" isLast />
    </>
  ),
  首行较高: (
    <>
      <StepItem style={white} firstLine={32} stepItem={<div style={{ lineHeight: "32px" }}>米粒妈妈</div>} />
      <StepItem style={white} firstLine={32} stepItem={<div style={{ lineHeight: "32px" }}>岁月静好</div>} isLast />
    </>
  ),
};
