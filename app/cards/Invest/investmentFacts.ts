/*
 * Turns an investment into display texts for its card: two or three main figures, and the extra
 * rows of its category. Missing values become "-", so partial and even empty records can be
 * passed.
 */
import { convertDate } from "@/common/displayText";
import { enumType } from "@/common/enumType";
import { objectUtils } from "@/common/objectUtils";
import { asNumber } from "@/common/outsideValues";
import type { Columns } from "@/components/HolyGrail/HolyGrail";
import type { Investment } from "@/net/records/Investment";

const { P2P, OVERSEAS_INVEST, INSURE } = enumType.productType;

/** Returns the most important figures of an investment. Insurances have no term. */
export function figuresOf(investment: Partial<Investment>): Columns {
  const { signAmountStr, currentUnit, term, performanceDate, categoryProperty } = investment;
  // The unit stands in the label, not in the value: "12,000.50万" with the unit 万美元 is shown as
  // 12000.50 under 投资金额(万美元).
  return {
    left: { name: `投资金额(${currentUnit || "万元"})`, value: objectUtils.getPureNumber(signAmountStr) ?? "-" },
    middle: categoryProperty === INSURE ? undefined : { name: "投资期限", value: term || "-" },
    right: { name: "签约日期", value: convertDate(performanceDate, "yyyy/mm/dd") ?? "-" },
  };
}

/** Returns the facts that only some kinds of investments have. */
export function factsOf({ categoryProperty, ...investment }: Partial<Investment>): { name: string; value: string }[] {
  const { valueDate, expiryDate, repayPlanStatus, expectedReturn, signAmount } = investment;
  // Compared with undefined, so that an amount of 0 is still shown as "0元".
  if (categoryProperty === OVERSEAS_INVEST) return [{ name: "折合人民币", value: signAmount === undefined ? "-" : `${signAmount}元` }];
  if (categoryProperty !== P2P) return [];
  const dates = [
    { name: "起息日", value: convertDate(valueDate, "yyyymmdd") ?? "-" },
    { name: "到期日", value: convertDate(expiryDate, "yyyymmdd") ?? "-" },
  ];
  // The expected return is added only for a plan status of 1, with two decimals: 520.5 becomes
  // "520.50".
  return repayPlanStatus === 1 ? [...dates, { name: "期待回报（元）", value: asNumber(expectedReturn)?.toFixed(2) ?? "-" }] : dates;
}
