import { describe, expect, it } from "vitest";
import { enumType } from "./enumType";
import { productItemModel } from "./productItemModel";

const { P2P, TRUST_PLAN, ASSET_MANAGEMENT_PLAN, PUBLIC_FUND, INSURE } = enumType.productType;
const product = { name: "稳健一号", annualReturn: "5%", minAmount: 100, currencyUnit: "万元", term: "12个月" };

describe("the figures of a list", () => {
  it.each([
    [{ ...product, property: TRUST_PLAN }, ["5%", "100", "12个月"], ["预期年化收益率", "起投金额(万元)", "期限"]],
    [
      { ...product, property: P2P, termType: "1", returnDate: "2026-01-01" },
      ["5%", "100", "2026-01-01"],
      ["业绩比较基准", "起投金额(万元)", "到期日"],
    ],
    [{ ...product, property: P2P, termType: 4 }, ["5%", "100"], ["业绩比较基准", "起投金额(万元)"]],
    [{ ...product, categoryProperty: ASSET_MANAGEMENT_PLAN }, ["5%", "100万元", "12个月"], ["业绩比较基准", "最低认购/参与金额", "存续期"]],
    [
      { property: PUBLIC_FUND, netValue: "1.2", netValueDate: "2025-12-01" },
      ["-", "1.2000", "-"],
      ["起投金额(-)", "净值(2025-12-01更新)", "封闭期"],
    ],
    [{ property: PUBLIC_FUND }, ["-", "-", "-"], ["起投金额(-)", "净值(-更新)", "封闭期"]],
    [undefined, [], []],
  ])("for %j", (record, values, labels) => {
    expect(productItemModel.toModel(record)).toEqual([values, labels]);
  });
});

const layoutStyleFieldVos = [
  { fieldCode: "assist_two", fieldKey: "minAmount", fieldName: "起投" },
  { fieldCode: "assist_one", fieldKey: "establish", fieldName: "规模" },
  { fieldCode: "title", fieldKey: "name", fieldName: "名称" },
];
const headerFields = [
  { name: "年化", value: "5%" },
  { name: "金额", value: "100万" },
];

describe("the figures of a page", () => {
  it.each([
    [{ ...product, property: INSURE }, [], []],
    [
      { layoutStyleFieldVos, dataJson: { minAmount: 100, minAmountStr: "100万", establish: "50000", name: "稳健一号" } },
      ["", "100万", "5万元", "稳健一号"],
      ["", "-", "-", "标题"],
    ],
    [
      {
        layoutStyleFieldVos: [{ fieldCode: "stress", fieldKey: "rate", fieldName: "净值" }],
        dataJson: { rate: 1.2, rateStr: null },
        netValueDate: "12-01",
      },
      ["-", "", "", ""],
      ["净值(12-01)", "", "", "标题"],
    ],
    [{ ...product, headerFields }, ["5%", "100万起投", "稳健一号"], ["年化", "金额", "标题"]],
    [{ ...product, headerFields: headerFields.slice(0, 1) }, ["5%", "稳健一号"], ["年化", "标题"]],
    [{ ...product, property: TRUST_PLAN }, ["5%", "100万元起投", "12个月", "稳健一号"], ["预期年化收益率", "-", "-", "标题"]],
    [
      { name: "货币", property: PUBLIC_FUND, netValue: 1.2, currencyUnit: null },
      ["1.2", "-", "", "货币"],
      ["净值(-更新)", "-", "-", "标题"],
    ],
  ])("for %j", (record, values, labels) => {
    expect(productItemModel.detailToModel(record)).toEqual([values, labels]);
  });
});
