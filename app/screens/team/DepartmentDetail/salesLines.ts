import type { EmployeeSales } from "@/net/records/TeamDept";
import type { FigureLine } from "../parts/FigureLines";
import { signedLine } from "../parts/signedLine";

/** Returns this month's sales of a department or an employee. Only one edition has targets and completion rates. */
export function salesLines(row: EmployeeSales, isKro: boolean, members?: number): FigureLine[] {
  return [
    ...(members === undefined ? [] : [{ name: "部门人数", value: `${members}人` }]),
    ...(isKro ? [{ name: "本月目标", value: `${row.target || 0}万元` }] : []),
    signedLine("已签约金额", String(row.signAmountStr || 0), String(row.signAmountForeignCurrency || 0)),
    ...(isKro ? [{ name: "完成率", value: String(row.finishRate || 0) }] : []),
  ];
}
