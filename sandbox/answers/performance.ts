import type { performance as calls } from "@/net/calls/performance";
import type { PerformanceMonth } from "@/net/records/Performance";
import { amountText, inYuan, rateOf, rateText } from "../figures/amounts";
import { monthResult, shareBeaten } from "../figures/performance";
import { monthOf, monthsSince } from "../figures/periods";
import { signed } from "../figures/signings";
import type { AnswerRequest } from "../platform/AnswerRequest";
import { answersFor } from "./answersFor";

export const performance = answersFor<typeof calls>({
  /** From the first contract on. */
  getPerformanceHistory(_sent, request) {
    const dates = signed(request.state, { adviserId: request.adviser.id }).map(({ signDate }) => signDate!);
    return request.rows(monthsSince(Math.min(Date.now(), ...dates)).map((month) => monthRecord(month, request)));
  },

  getCurrentStatisticMonth: () => ({ statisticMonth: monthOf(Date.now()) }),
});

function monthRecord(month: string, { state, adviser }: AnswerRequest): PerformanceMonth {
  const { signAmount, signTarget, performance: achieved, performanceTarget } = monthResult(state, [adviser], month);
  return {
    statisticsMonth: month,
    signTarget: amountText(signTarget),
    signTargetNum: inYuan(signTarget),
    signFinish: amountText(signAmount),
    signFinishNum: inYuan(signAmount),
    signFinishRate: rateText(signAmount, signTarget),
    signFinishRateNum: rateOf(signAmount, signTarget),
    performanceTarget: amountText(performanceTarget),
    performanceTargetNum: inYuan(performanceTarget),
    performanceFinish: amountText(achieved),
    performanceFinishNum: inYuan(achieved),
    performanceFinishRate: rateText(achieved, performanceTarget),
    performanceFinishRateNum: rateOf(achieved, performanceTarget),
    beatPercentNum: Math.round(shareBeaten(state, adviser, month) * 10_000),
  };
}
