// @vitest-environment node
import { expect, it } from "vitest";
import type { PerformanceDetail, PerformanceMonth, PerformanceRecord } from "@/net/records/Performance";
import { requestBy } from "../platform/requestBy";
import { example } from "../seed/examples";
import { signedReservations } from "../selectors/signings";
import { amountIn } from "./amountIn";
import { performance } from "./performance";

const request = requestBy(undefined, undefined, { number: 1, size: 100 });
const rowsOf = <Row>(answer: unknown) => (answer as { rows: Row[] }).rows;
const sum = (amounts: unknown[]) => amounts.reduce<number>((total, amount) => total + amountIn(amount), 0);

it("returns contracts that add up to the month's performance, with the factors of each", () => {
  // Makes the amounts fractional, because advisers may reserve parts of a 万元.
  for (const contract of signedReservations(request.state)) contract.signAmount! += 0.33;
  const months = rowsOf<PerformanceMonth>(performance.getPerformanceHistory!({}, request));
  expect(months.length).toBeGreaterThan(10);
  for (const { statisticsMonth, signFinish, performanceFinish } of months) {
    const records = rowsOf<PerformanceRecord>(performance.getPerformanceList!({ statisticsMonth }, request));
    expect(sum(records.map(({ signAmountStr }) => signAmountStr))).toBeCloseTo(amountIn(signFinish), 1);
    expect(sum(records.map((record) => record.performance))).toBeCloseTo(amountIn(performanceFinish), 1);
    for (const record of records) {
      const detail = performance.getPerformanceDetail!({ id: record.id }, request) as PerformanceDetail;
      const { signAmount, performanceRate, performanceGradeRate, performanceAdjustRate, performanceAmount } = detail;
      const factors = [performanceRate, performanceGradeRate, performanceAdjustRate].map(Number);
      expect(factors.reduce((so, factor) => so * factor, amountIn(signAmount))).toBeCloseTo(amountIn(performanceAmount));
      expect(performanceAmount).toBe(record.performance);
    }
  }
});

it("shows a record only to its own adviser", () => {
  const [own] = rowsOf<PerformanceRecord>(performance.getPerformanceList!({}, request));
  expect(() => performance.getPerformanceDetail!({ id: own!.id }, requestBy(example.colleague.id))).toThrow("不存在");
});
