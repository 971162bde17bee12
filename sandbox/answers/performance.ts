import dayjs from "dayjs";
import type { performance as calls } from "@/net/calls/performance";
import type { PerformanceDetail, PerformanceMonth, PerformanceRecord } from "@/net/records/Performance";
import { monthOf } from "../dates";
import { refuse } from "../platform/Refusal";
import type { RequestContext } from "../platform/RequestContext";
import type { State } from "../seed";
import { performanceRates } from "../seed/productWorth";
import type { Reservation } from "../seed/reservations";
import { amountText, inYuan, rateOf, rateText } from "../selectors/amounts";
import { monthResult, monthsOf, performanceOf, rateOutperformed } from "../selectors/performance";
import { categoryOf } from "../selectors/products";
import { customerOf, productOf } from "../selectors/reservations";
import { signedReservations } from "../selectors/signings";
import { answersFor } from "./answersFor";

export const performance = answersFor<typeof calls>({
  getPerformanceHistory: (_sent, request) =>
    request.rowsPage(monthsOf(request.state, request.adviser).map((month) => monthRecord(month, request))),

  getCurrentStatisticMonth: () => ({ statisticMonth: monthOf(Date.now()) }),

  /** Returns the current month by default. */
  getPerformanceList({ statisticsMonth = monthOf(Date.now()) }, request) {
    const { state, adviser } = request;
    const contracts = signedReservations(state, { adviserId: adviser.id, month: String(statisticsMonth) });
    const newestFirst = contracts.toSorted((a, b) => b.signDate! - a.signDate!);
    return request.rowsPage(newestFirst.map((contract) => performanceRecord(contract, state)));
  },

  getPerformanceDetail({ id }, { state, adviser }) {
    const contract = signedReservations(state, { adviserId: adviser.id }).find((one) => String(one.id) === String(id));
    return performanceDetail(contract ?? refuse("业绩记录不存在"), state);
  },
});

function monthRecord(month: string, { state, adviser }: RequestContext): PerformanceMonth {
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
    beatPercentNum: Math.round(rateOutperformed(state, adviser, month) * 10_000),
  };
}

const performanceRecord = (contract: Reservation, state: State): PerformanceRecord => ({
  id: contract.id,
  productName: productOf(contract, state).name,
  signAmountStr: amountText(contract.signAmount!),
  performance: amountText(performanceOf(state, contract)),
  investor: customerOf(contract, state)?.name,
});

/** The app shows the calculation: `signAmount` × `performanceRate` × `performanceGradeRate` × `performanceAdjustRate`. */
function performanceDetail(contract: Reservation, state: State): PerformanceDetail {
  const product = productOf(contract, state);
  return {
    performanceNo: contract.no,
    productName: product.name,
    productCategory: categoryOf(state, product).name,
    investor: customerOf(contract, state)?.name,
    statisticsMonth: dayjs(contract.signDate).format("YYYY年MM月"),
    reservationAmount: amountText(contract.reservationAmount),
    signAmount: amountText(contract.signAmount!),
    performanceRate: performanceRates[product.family],
    performanceGradeRate: 1,
    performanceAdjustRate: 1,
    performanceAmount: amountText(performanceOf(state, contract)),
  };
}
