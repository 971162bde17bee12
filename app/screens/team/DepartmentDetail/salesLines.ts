import type { DepartmentSales, EmployeeSales } from "@/net/records/TeamDept";
import type { FigureLine } from "../parts/FigureLines";

/** An amount in another currency is told beside what it comes to in yuan. */
function signedLine({ signAmountStr, signAmountForeignCurrency }: EmployeeSales): FigureLine {
  const [value, foreign] = [signAmountStr, signAmountForeignCurrency].map((text) => String(text || 0));
  const isForeign = foreign !== "0" && foreign !== value;
  return { name: "已签约金额", ...(isForeign ? { value: `折合${value}`, subValue: foreign } : { value: value! }) };
}

/** What a department or an employee has signed this month; targets and rates for one edition alone. */
export function salesLines(row: EmployeeSales | DepartmentSales, isKro: boolean): FigureLine[] {
  return [
    ...("deptCode" in row ? [{ name: "部门人数", value: `${row.members || 0}人` }] : []),
    ...(isKro ? [{ name: "本月目标", value: `${row.target || 0}万元` }] : []),
    signedLine(row),
    ...(isKro ? [{ name: "完成率", value: String(row.finishRate || 0) }] : []),
  ];
}
