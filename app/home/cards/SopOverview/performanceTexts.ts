import { formatCurrency } from "@/common/displayText";
import type { PerformanceMonth } from "@/net/records/Performance";

/** Amounts are in yuan, and rates in hundredths of a percent. For some enterprises, the server sends them with decimals or as texts. */
const whole = (value: number | string | undefined) => Number.parseInt(String(value), 10) || 0;

const amount = (yuan: number | undefined) => formatCurrency(whole(yuan) / 10_000);
const target = (yuan: number | undefined) => `目标 ${formatCurrency(Math.round(whole(yuan) / 10_000))}万元`;
const percent = (hundredths: number) => `${(hundredths / 100).toFixed(2)}%`;

/** Returns the figures of a month as texts, with amounts in 万元. Missing figures count as 0. */
export const performanceTexts = (month: Partial<PerformanceMonth> = {}) => ({
  beaten: percent(Number(month.beatPercentNum) || 0),
  signed: amount(month.signFinishNum),
  signedRate: percent(whole(month.signFinishRateNum)),
  signTarget: target(month.signTargetNum),
  performance: amount(month.performanceFinishNum),
  performanceRate: percent(whole(month.performanceFinishRateNum)),
  performanceTarget: target(month.performanceTargetNum),
});
