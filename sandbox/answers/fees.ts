/*
 * Answers what an adviser earns: fees for signed contracts, and bonuses for months that reached
 * their target. `feesOf` and `bonusesOf` supply the earnings of the asking adviser, and the calls
 * here only read them. A list is filtered by month or payment, summed up and only then cut to the
 * requested page, while a detail is found by searching the same earnings for its id. An earning
 * counts as paid once `settled` is defined.
 */
import { formatCurrency } from "@/common/displayText";
import { enumType } from "@/common/enumType";
import type { fees as calls } from "@/net/calls/fees";
import type { ConsultBonusDetail, ConsultFeeDetail } from "@/net/records/ConsultFee";
import { dayOf, monthOf } from "../dates";
import { refuse } from "../platform/Refusal";
import type { RequestContext } from "../platform/RequestContext";
import type { State } from "../seed";
import { feeRateOf } from "../seed/productWorth";
import { amountText, inYuan } from "../selectors/amounts";
import { bonusesOf, feesOf, feeTotal, type Bonus, type Fee } from "../selectors/fees";
import { monthResult, monthsOf } from "../selectors/performance";
import { categoryOf } from "../selectors/products";
import { customerOf } from "../selectors/reservations";
import { answersFor } from "./answersFor";

/**
 * The only value of `paid` that narrows a list. `filterPaid` returns all earnings for any other
 * value, also for a missing one.
 */
const PAID = 2;

export const fees = answersFor<typeof calls>({
  getCommissionByAdvisor(_sent, request) {
    const { state, adviser } = request;
    const month = monthOf(Date.now());
    const { signAmount, performance } = monthResult(state, [adviser], month);
    // These sums are passed on as `feeTotal` returns them, whereas the lists get formatted text
    // from `sumsOf`.
    const { all, paid } = feeTotal(feesThisMonth(request));
    return {
      advisorId: adviser.id,
      statisticsMonth: month,
      signAmount: inYuan(signAmount),
      performanceAmount: inYuan(performance),
      commissionAmount: all,
      paidCommissionAmount: paid,
    };
  },

  /** Returns this month's fees for insurance. */
  getInsCommissionByAdvisor(_sent, request) {
    const insured = feesThisMonth(request).filter(({ product }) => product.family === enumType.productFirstProperty.INS_SERVICE);
    const { all, paid } = feeTotal(insured);
    return { commissionAmount: all, paidRewardAmount: paid };
  },

  getCommissionList(_sent, request) {
    const { state, adviser } = request;
    // Reads the fees once and divides the same list by month below, so that the rows and the
    // totals can't disagree.
    const own = feesOf(state, { adviserId: adviser.id });
    const months = monthsOf(state, adviser).map((month) => {
      // A fee belongs to the month in which its contract was signed, not to the one in which it
      // was settled. A month without fees keeps its row, with sums of zero.
      const { totalCommission, paidCommission } = sumsOf(own.filter(({ contract }) => monthOf(contract.signDate!) === month));
      return { statisticsMonth: month, commission: totalCommission, paid: paidCommission };
    });
    // The sums cover all of the adviser's fees, whichever page is requested.
    return { ...sumsOf(own), rows: request.rowsPage(months).rows };
  },

  getCommissionDetailList({ statisticsMonth, paid }, request) {
    const { state, adviser } = request;
    const matching = filterPaid(feesOf(state, { adviserId: adviser.id, month: String(statisticsMonth) }), paid);
    // `toSorted` returns a new array and leaves `matching` as it is. The order must be set before
    // the page is cut, or the first page might lack the newest fees.
    const newestFirst = matching.toSorted((a, b) => b.contract.signDate! - a.contract.signDate!);
    return { ...sumsOf(matching), rows: request.rowsPage(newestFirst.map((fee) => feeRecord(fee, state))).rows };
  },

  getComissionDetail({ id }, { state, adviser }) {
    // Compares text, because the id may be sent as a number or as a string. Since only the
    // adviser's own fees are searched, a colleague's fee is refused like one that doesn't exist.
    const fee = feesOf(state, { adviserId: adviser.id }).find((one) => String(one.id) === String(id));
    return feeDetail(fee ?? refuse("咨询服务费记录不存在"), state);
  },

  getEmpDetailList({ statisticsMonth, paid }, request) {
    // Compares without conversion, so `statisticsMonth` must be text in the same form as the month
    // of a bonus.
    const ofMonth = bonusesOf(request.state, request.adviser).filter(({ month }) => month === statisticsMonth);
    const bonuses = filterPaid(ofMonth, paid);
    return { ...sumsOf(bonuses), rows: request.rowsPage(bonuses.map(bonusRecord)).rows };
  },

  getRewardDetail({ rewardNo }, { state, adviser }) {
    // Searches the asking adviser's bonuses only, so the number of another adviser's bonus is
    // refused as unknown.
    const bonus = bonusesOf(state, adviser).find(({ no }) => no === rewardNo);
    return bonusDetail(bonus ?? refuse("绩效记录不存在"));
  },
});

const feesThisMonth = ({ state, adviser }: RequestContext) => feesOf(state, { month: monthOf(Date.now()), adviserId: adviser.id });

/** Returns all earnings, or only those that were paid. */
const filterPaid = <Earning extends { settled?: number }>(earnings: Earning[], paid: unknown) =>
  Number(paid) === PAID ? earnings.filter(({ settled }) => settled !== undefined) : earnings;

/**
 * Serves fees and bonuses alike. The type of the parameter is taken from `feeTotal`, so it follows
 * when that function changes.
 */
function sumsOf(earnings: Parameters<typeof feeTotal>[0]) {
  const { all, paid } = feeTotal(earnings);
  return { totalCommission: formatCurrency(all), paidCommission: formatCurrency(paid) };
}

/**
 * Tests for `undefined` and not for a falsy value, in line with `filterPaid` and the `paid`
 * fields, so that a list and its details agree on what is settled.
 */
const settleText = (settled?: number) => (settled === undefined ? "未结算" : dayOf(settled));

/**
 * A contract whose customer isn't found gives a row without `investor` instead of an error.
 */
const feeRecord = ({ id, contract, product, amount, settled }: Fee, state: State) => ({
  id,
  productName: product.name,
  signAmountStr: amountText(contract.signAmount!),
  commission: formatCurrency(amount),
  investor: customerOf(contract, state)?.name,
  paid: settled !== undefined,
});

/** The app shows the calculation of the fee: `signAmount` × `commissionRate` × `commissionGradeRate` × `evaluateGradeRate`. */
function feeDetail({ contract, product, amount, settled }: Fee, state: State): ConsultFeeDetail {
  // The first two rates are fixed at 1, so `evaluateGradeRate` carries the whole rate of the
  // product. For a rate of 1.5 the app shows 1 000 000 yuan × 1 × 1 × 1.5% = 15 000 yuan. Another
  // value in one of them would have to be matched by the amount of the fee, or the factors would
  // no longer multiply to it.
  return {
    reservationNo: contract.no,
    productName: product.name,
    productCategory: categoryOf(state, product).name,
    investor: customerOf(contract, state)?.name,
    statisticsMonthe: monthOf(contract.signDate!),
    settleDate: settleText(settled),
    reservationAmount: amountText(contract.reservationAmount),
    signAmount: amountText(contract.signAmount!),
    commissionRate: 1,
    commissionGradeRate: 1,
    evaluateGradeRate: `${feeRateOf(product)}%`,
    commissionAmount: formatCurrency(amount),
  };
}

/**
 * The list and the detail share this name, so a bonus is called the same in both.
 */
const BONUS_NAME = "业绩达标奖";

const memoOf = ({ performance, target }: Bonus) => `当月业绩 ${amountText(performance)}，目标 ${amountText(target)}`;

/**
 * `rewardNo` is what `getRewardDetail` expects back to find the same bonus, so it must be the
 * unchanged `no`.
 */
const bonusRecord = (bonus: Bonus) => ({
  rewardNo: bonus.no,
  rewardName: BONUS_NAME,
  reward: formatCurrency(bonus.amount),
  memo: memoOf(bonus),
  paid: bonus.settled !== undefined,
});

const bonusDetail = (bonus: Bonus): ConsultBonusDetail => ({
  no: bonus.no,
  name: BONUS_NAME,
  amount: formatCurrency(bonus.amount),
  month: bonus.month,
  settleDate: settleText(bonus.settled),
  memo: memoOf(bonus),
});
