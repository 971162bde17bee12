/*
 * Converts a team summary into the texts and lines of the dashboard, and into the data for the
 * product sales screen. The dashboard's figures pass through `figureOf`, which tells a summary
 * that hasn't loaded from one that lacks a value. The functions therefore accept an undefined
 * summary and can be called before loading has finished.
 */
import { asArray } from "@/common/asArray";
import { isKro } from "@/common/isKro";
import { asRecord } from "@/common/outsideValues";
import type { TeamSummary } from "@/net/records/TeamSummary";
import { asTextOrNumber } from "../parts/asTextOrNumber";
import type { FigureLine } from "../parts/FigureLines";
import { signedLine } from "../parts/signedLine";
import type { SaleInfo } from "../ProductSales/ProductSales";

/** Undefined until it has loaded. The figures are "-" until then. */
type Summary = TeamSummary | undefined;

/**
 * Without a summary the result is "-". With one, a missing or empty value becomes "0", 8 becomes
 * "8", and a text such as "90万元" stays as it is.
 */
export const figureOf = (summary: Summary, value: unknown): string => (summary ? String(asTextOrNumber(value) || 0) : "-");

/** Returns the change in the number of members since last month, with its sign. */
export function memberChange(summary: Summary): string {
  const change = figureOf(summary, summary?.memberChange);
  // "4" becomes "+4", while "0" and negative numbers stay unchanged. "-" converts to NaN, which
  // isn't greater than 0, so it is returned as it is.
  return Number(change) > 0 ? `+${change}` : change;
}

export function salesLines(summary: Summary): FigureLine[] {
  // May be undefined even after loading. The lines below still appear then, with "0" as their
  // values.
  const sums = asRecord(summary?.resevervationSummary);
  const line = (name: string, value: unknown) => ({ name, value: figureOf(summary, value) });
  // Only the target depends on the edition. The last line takes two texts, the converted total and
  // the sum by currency, such as "36万元" and "1万元+5万美元".
  return [
    ...(isKro() ? [line("本月目标", sums?.target)] : []),
    line("预约金额", sums?.totalReservateAmount),
    signedLine("签约金额", figureOf(summary, sums?.totalAmount), figureOf(summary, sums?.totalSignAmountStr)),
  ];
}

/**
 * The keys are the fields read from the summary, and their order here is the order of the lines.
 */
const customerNames = {
  investorNum: "注册客户数",
  reservedInvestorNum: "已签约客户数",
  newInvestorNum: "本月新增注册客户数",
  newReservedInvestorNum: "本月新增签约客户数",
  thisMonthInvestorNum: "本月签约客户数",
};

export function customerLines(summary: Summary): FigureLine[] {
  const counts = asRecord(summary?.investorSummary);
  // The unit is added only after loading: 5 gives "5人" and a missing count "0人", but before that
  // the value is a plain "-".
  return Object.entries(customerNames).map(([key, name]) => ({ name, value: `${figureOf(summary, counts?.[key])}${summary ? "人" : ""}` }));
}

/** Returns the data for the screen `ProductSales`. */
export const productSales = (summary: Summary): SaleInfo[] =>
  asArray(summary?.resevervations).map(({ productName, reservateAmount, signAmountStr }) => ({
    name: productName,
    values: [
      { name: "预约金额", value: asTextOrNumber(reservateAmount) },
      { name: "完成金额", value: asTextOrNumber(signAmountStr) },
    ],
  }));
