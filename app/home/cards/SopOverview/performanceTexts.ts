import { formatCurrency } from "@/common/displayText";
import type { PerformanceMonth } from "@/net/records/Performance";

/** The server counts in yuan and in hundredths of a percent, some enterprises with fractions or as text. */
const whole = (value: number | string | undefined) => Number.parseInt(String(value), 10) || 0;

const amount = (yuan: number | undefined) => formatCurrency(whole(yuan) / 10_000);
const target = (yuan: number | undefined) => `目标 ${formatCurrency(Math.round(whole(yuan) / 10_000))}万元`;
const percent = (hundredths: number) => `${(hundredths / 100).toFixed(2)}%`;

/** A month as the card writes it, amounts in 万元. Whatever is missing counts as 0. */
export const performanceTexts = (month: Partial<PerformanceMonth> = {}) => ({
  beaten: percent(Number(month.beatPercentNum) || 0),
  signed: amount(month.signFinishNum),
  signedRate: percent(whole(month.signFinishRateNum)),
  signTarget: target(month.signTargetNum),
  performance: amount(month.performanceFinishNum),
  performanceRate: percent(whole(month.performanceFinishRateNum)),
  performanceTarget: target(month.performanceTargetNum),
});
