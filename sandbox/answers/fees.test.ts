// @vitest-environment node
import { expect, it } from "vitest";
import { enumType } from "@/common/enumType";
import type { ConsultBonusDetail, ConsultFeeDetail, ConsultFeeMonth, ConsultFeeRecord, ConsultFees } from "@/net/records/ConsultFee";
import { controls } from "../controls";
import { monthOf } from "../dates";
import { requestBy } from "../platform/requestBy";
import { example } from "../seed/examples";
import { investmentKindOf } from "../seed/investmentKinds";
import { feeRateOf } from "../seed/productWorth";
import { feesOf } from "../selectors/fees";
import { monthResult } from "../selectors/performance";
import { signedReservations } from "../selectors/signings";
import { amountIn } from "./amountIn";
import { fees } from "./fees";
import { insuranceProduct } from "./insurance/insurance";

/**
 * Values for `paid` in the requests: 2 leaves only settled earnings, while 1 returns all of them,
 * settled or not.
 */
const [EARNED, PAID] = [1, 2];
const month = monthOf(Date.now());

/**
 * All tests in this file use this request and its state, so a change that one test makes, such as
 * the fractions added to the amounts, is still there for the tests after it.
 */
const request = requestBy();
const months = () => fees.getCommissionList!({}, request) as ConsultFees<ConsultFeeMonth>;
const ofMonth = (statisticsMonth: string, paid: number) =>
  fees.getCommissionDetailList!({ statisticsMonth, paid }, request) as ConsultFees<ConsultFeeRecord>;
const bonuses = (statisticsMonth: string, paid = EARNED) =>
  fees.getEmpDetailList!({ statisticsMonth, paid }, request) as ConsultFees<{ rewardNo: string; reward: string }>;

/**
 * Amounts arrive as text with separators, which `Number` can't read: "1,234.50" has to become
 * "1234.50" first.
 */
const yuan = (amount: unknown) => Number(String(amount).replaceAll(",", ""));
const sum = (amounts: unknown[]) => amounts.reduce<number>((total, amount) => total + yuan(amount), 0);

it("adds up the fees of each month and the months of the total, both earned and paid", () => {
  const { rows = [], totalCommission, paidCommission } = months();
  // The totals are calculated from all fees at once and the rows from the fees of each month. A
  // fee in a month that isn't listed would therefore make the two differ.
  expect([sum(rows.map(({ commission }) => commission)), sum(rows.map(({ paid }) => paid))]).toEqual([
    yuan(totalCommission),
    yuan(paidCommission),
  ]);
  // Makes sure that the loop below checks something, and that the second page of ten in the next
  // test isn't empty.
  expect(rows.length).toBeGreaterThan(10);
  for (const { statisticsMonth, commission, paid } of rows) {
    const [earned, settled] = [EARNED, PAID].map((kind) => ofMonth(String(statisticsMonth), kind));
    expect([earned!.totalCommission, sum(earned!.rows!.map((fee) => fee.commission))]).toEqual([commission, yuan(commission)]);
    expect([settled!.paidCommission, sum(settled!.rows!.map((fee) => fee.commission))]).toEqual([paid, yuan(paid)]);
    // The paid list has to be the full list without its unpaid rows, in the same order.
    expect(settled!.rows).toEqual(earned!.rows!.filter((fee) => fee.paid));
  }
});

it("returns the requested page of the months, with the totals of all", () => {
  const { rows = [], ...totals } = months();
  const secondPage = requestBy(undefined, request.platform, { number: 2, size: 10 });
  // Page 2 starts at the eleventh month, which has the index 10. `slice(10)` equals that page only
  // while there are at most 20 months.
  expect(fees.getCommissionList!({}, secondPage)).toEqual({ ...totals, rows: rows.slice(10) });
});

it("returns factors that multiply to the fee, and shows a fee only to its own adviser", () => {
  // Makes the amounts fractional, because advisers may reserve parts of a 万元.
  for (const contract of signedReservations(request.state)) contract.signAmount! += 0.33;
  // Collects the fees after the amounts were changed, so that the list and the details are asked
  // for in the same state.
  const all = months().rows!.flatMap(({ statisticsMonth }) => ofMonth(String(statisticsMonth), EARNED).rows!);
  for (const { id, commission } of all) {
    const detail = fees.getComissionDetail!({ id }, request) as ConsultFeeDetail;
    const { signAmount, commissionRate, commissionGradeRate, evaluateGradeRate } = detail;
    // The last factor is text with a percent sign: `parseFloat` reads "1.5%" as 1.5, and the
    // division makes it 0.015.
    const factors = [commissionRate, commissionGradeRate].map(Number).concat(Number.parseFloat(String(evaluateGradeRate)) / 100);
    // The signed amount is in 万元 and the fee in yuan. With the factors 1, 1 and 0.015, 100 万元 give
    // 1 000 000 × 0.015 = 15 000 yuan.
    const product = factors.reduce((so, factor) => so * factor, amountIn(signAmount) * 10_000);
    // Accepts a difference below 0.005, because the product of the factors is a floating-point
    // number and the fee is formatted text.
    expect(product).toBeCloseTo(yuan(commission));
  }
  // Only the asking adviser's fees are searched, so the id of another adviser's fee is answered
  // like an unknown one.
  expect(() => fees.getComissionDetail!({ id: all[0]!.id }, requestBy(example.colleague.id))).toThrow("不存在");
});

it("pays the highest rate that the page of an insurance states", () => {
  const own = feesOf(request.state, { adviserId: example.adviser.id });
  const { id, product, contract } = own.find((fee) => fee.product.family === enumType.productFirstProperty.INS_SERVICE)!;
  const { maxRate } = insuranceProduct(product, request);
  const { commissionAmount } = fees.getComissionDetail!({ id }, request) as ConsultFeeDetail;
  // `maxRate` is a percentage, and the amount is in 万元: 10 万元 at a rate of 2 give 10 × 10 000 × 2
  // / 100 = 2 000 yuan.
  expect(yuan(commissionAmount)).toBeCloseTo((contract.signAmount! * 10_000 * Number(maxRate)) / 100);
});

it("earns less from an investment with a target return than the customer, also if its term is short", () => {
  // Leaves out funds, and products without a term, for which no return over the term can be
  // calculated.
  const targeted = request.state.products.filter(({ name, term }) => term && !investmentKindOf(name).isFund);
  expect(targeted.length).toBeGreaterThan(0);
  // Scales the return of a year to the term in months: 6 percent a year over 6 months are 6 × 6 /
  // 12 = 3 percent, so the fee rate must be below 3. Comparing with the yearly return would let
  // short terms pass wrongly.
  expect(targeted.filter((product) => feeRateOf(product) >= (product.annualReturn! * product.term!) / 12)).toEqual([]);
});

it("grants a bonus as soon as a month reaches its performance target, and pays it after the month", () => {
  const { performance } = monthResult(request.state, [request.adviser], month);
  // Sets the target just 1 above the present performance, so that the month misses it now and the
  // next signing decides.
  request.adviser.campaigns = { [month]: { sign: 0, performance: performance + 1 } };
  expect(bonuses(month)).toEqual({ totalCommission: "0.00", paidCommission: "0.00", rows: [] });
  // Signs a reservation through the sandbox's control, on the same platform, so that `request`
  // sees the new contract.
  controls["POST /sandbox/sign"]!(request.platform, { no: example.newReservation.no }, request.origins);
  const { totalCommission, rows } = bonuses(month);
  // `toMatchObject` also compares the length of an array, so there must be exactly one bonus, and
  // it makes up the whole total.
  expect(rows).toMatchObject([{ reward: totalCommission, paid: false }]);
  expect(bonuses(month, PAID).rows).toEqual([]);
  const { rewardNo } = rows![0]!;
  const detail = fees.getRewardDetail!({ rewardNo }, request) as ConsultBonusDetail;
  expect(detail).toMatchObject({ amount: totalCommission, month, settleDate: "未结算" });
  expect(() => fees.getRewardDetail!({ rewardNo }, requestBy(example.colleague.id))).toThrow("不存在");
});
