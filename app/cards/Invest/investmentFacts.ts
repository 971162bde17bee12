import { convertDate } from "@/common/displayText";
import { enumType } from "@/common/enumType";
import { objectUtils } from "@/common/objectUtils";
import { style } from "@/common/style";
import type { Column, Columns } from "@/components/HolyGrail/HolyGrail";
import type { Investment } from "@/net/records/Investment";

const { P2P, OVERSEAS_INVEST, INSURE } = enumType.productType;

/** Small enough for three of them with a whole date. */
const figure = (name: string, value: string): Column => ({ name, value, style: { alignItems: "center" }, valueStyle: { fontSize: 16 } });

/** An insurance has no term of its own. */
export function figuresOf(investment: Partial<Investment>): Columns {
  const { signAmountStr, currentUnit, term, performanceDate, categoryProperty } = investment;
  return {
    left: withLine(figure(`投资金额(${currentUnit || "万元"})`, objectUtils.getPureNumber(signAmountStr) ?? "-")),
    middle: categoryProperty === INSURE ? undefined : withLine(figure("投资期限", term || "-")),
    right: figure("签约日期", convertDate(performanceDate, "yyyy/mm/dd") ?? "-"),
  };
}

const withLine = (column: Column): Column => ({ ...column, style: { ...column.style, ...style.borderRight } });

/** What only investments of some kinds tell. */
export function factsOf({ categoryProperty, ...investment }: Partial<Investment>): { name: string; value: string }[] {
  const { valueDate, expiryDate, repayPlanStatus, expectedReturn, signAmount } = investment;
  if (categoryProperty === OVERSEAS_INVEST) return [{ name: "折合人民币", value: signAmount === undefined ? "-" : `${signAmount}元` }];
  if (categoryProperty !== P2P) return [];
  const dates = [
    { name: "起息日", value: convertDate(valueDate, "yyyymmdd") ?? "-" },
    { name: "到期日", value: convertDate(expiryDate, "yyyymmdd") ?? "-" },
  ];
  return repayPlanStatus === 1 ? [...dates, { name: "期待回报（元）", value: expectedReturn?.toFixed(2) ?? "-" }] : dates;
}
