import { expect, it } from "vitest";
import { performanceTexts } from "./performanceTexts";

it("formats amounts in 万元 and rates in percent, and shows 0 for missing figures", () => {
  const month = { signFinishNum: 2_345_678, performanceFinishNum: 99_999, signFinishRateNum: 8567, signTargetNum: 2_000_000 };
  expect(performanceTexts({ ...month, beatPercentNum: 7550 })).toEqual({
    beaten: "75.50%",
    signed: "234.57",
    signedRate: "85.67%",
    signTarget: "目标 200.00万元",
    performance: "10.00",
    performanceRate: "0.00%",
    performanceTarget: "目标 0.00万元",
  });
});
