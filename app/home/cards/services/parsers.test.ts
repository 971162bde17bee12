import { expect, it } from "vitest";
import type { Product } from "@/net/records/Product";
import { insuranceParse } from "./insuranceParse";
import { investmentParse } from "./investmentParse";
import { splitAmount } from "./splitAmount";

it.each<[amount: string | number | null, unit: string | undefined, value: number, rest: string]>([
  ["100元起", undefined, 100, "元起"],
  ["2.5", "万", 2.5, "万"],
  [0, undefined, 0, ""],
  ["面议", undefined, 0, ""],
  ["1.2.3元", undefined, 0, "元"],
  [null, "元", 0, "元"],
])("splits the amount %j with the unit %j", (amount, unit, value, rest) => {
  expect(splitAmount(amount, unit)).toEqual({ value, unit: rest });
});

const fund = { id: 1, name: "云帆", annualReturn: "5%", term: "6个月", returnDate: "2027-01-01", netValue: 1.2345 };
const layout = (fieldKey: string, dataJson: Record<string, unknown>) => ({
  layoutStyleFieldVos: [{ fieldCode: "stress", fieldKey, fieldName: "规模" }],
  dataJson,
});

it.each<[what: string, product: Partial<Product>, stress: [value: unknown, name: string], one: unknown, two: unknown]>([
  ["a trust", { property: 2, minAmount: 100, currencyUnit: "万" }, ["5%", "预期年化收益率"], "6个月", "100万起投"],
  ["a loan with an end date", { property: 1, termType: "1", currencyUnit: "元" }, ["5%", "业绩比较基准"], "2027-01-01", "-元起投"],
  ["a public fund", { categoryProperty: 6 }, [1.2345, "净值(-更新)"], "6个月", "-起投"],
  ["a product without figures", { annualReturn: "", term: undefined }, ["-", "业绩比较基准"], "", "-起投"],
  ["a layout's small amount", layout("establish", { establish: 5000 }), ["5000元", "规模"], "", ""],
  ["a layout's large amount", layout("publishScale", { publishScale: "15000" }), ["1.5万元", "规模"], "", ""],
  ["a layout's field without a text", layout("rate", { rate: 3, rateStr: null }), ["", "规模"], "", ""],
])("returns the figures of %s", (_what, product, [value, name], one, two) => {
  const [item] = investmentParse([{ ...fund, ...product }]);
  expect(item).toMatchObject({
    type: "INVESTMENT",
    data: { stress: { value, name }, assist_one: { value: one }, assist_two: { value: two } },
  });
});

it("shows the platform's own insurances like the others, but opens them as investments", () => {
  const [platform] = investmentParse([{ id: 1, name: "安心", categoryProperty: 9, minAmount: 5, currencyUnit: "万元" }]);
  expect(platform).toMatchObject({ serviceType: "INVEST_SERVICE", type: "INSURANCE", data: { minAmount: { value: 5, unit: "万元" } } });
  const [own] = insuranceParse([{ productId: 7, productName: "康佑", minPic: "/a.png", referencePremiumDisplay: "9 万元/年起" }]);
  const shown = { productId: 7, name: "康佑", smallPic: "/a.png", minAmount: { value: 9, unit: " 万元/年起" } };
  expect(own).toMatchObject({ serviceType: "INS_SERVICE", type: "INSURANCE", data: shown });
});
