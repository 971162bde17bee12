import { enumType } from "@/common/enumType";
import type { ConfiguredProductDetail } from "@/net/records/ConfiguredProduct";
import type { LayoutField } from "@/net/records/LayoutField";
import type { State } from "../../seed";
import { example } from "../../seed/examples";
import type { Product } from "../../seed/products";
import { custodian, figureNamesOf, manager, priceText, productRiskName, reviewOf, termText } from "../../seed/productTexts";
import { inYuan } from "../../selectors/amounts";
import { categoryOf, isOpenForReservations, raiseStatusOf, remainingAmount, remainingPlaces } from "../../selectors/products";

const UNIT = "万元";
const [RELEASED, WITHDRAWN] = [1, 2];

/** Returns the values of a product with a layout of its own, by field name. Amounts are in yuan. */
export function configuredValues(product: Product, state: State): Record<string, unknown> {
  const { name, annualReturn, term, price, quota, riskValue } = product;
  const status = raiseStatusOf(state, product);
  return {
    name,
    annualReturn,
    annualReturnStr: `${annualReturn}%`,
    term,
    termStr: termText(term!),
    minBuyMoney: inYuan(price),
    minBuyMoneyStr: priceText(product),
    minimum: `${priceText(product)}起投`,
    publishScale: inYuan(quota),
    establish: inYuan(quota - remainingAmount(state, product)),
    riskLevel: levelOf(riskValue),
    riskLevelStr: productRiskName(product),
    review: reviewOf(product),
    manager,
    custodian,
    status,
    statusStr: enumType.product.status[status],
  };
}

/** Converts a `riskValue` to a level: 1, 2, 4, 8 and 16 become 1 to 5. */
const levelOf = (riskValue: number) => Math.log2(riskValue) + 1;

const field = (fieldCode: string, fieldKey: string, fieldName: string): LayoutField => ({
  fieldCode,
  fieldKey,
  fieldName,
  objNo: "PRD",
  hide: 0,
});

const names = figureNamesOf(enumType.productType.SECURITY_PRIVATE_FUND);

/** Fields that a product shows in search results, on the business card and in similar lists. `fieldCode` is the place in the row. */
export const tableFields = [
  field("title", "name", "产品名称"),
  field("stress", "annualReturn", names.annualReturn),
  field("assist_one", "term", names.term),
  field("assist_two", "minimum", "起投金额"),
];

/** Fields on the product cards of the screen `ServiceList`. */
export const listFields = [
  field("title", "name", "产品名称"),
  field("stress_one", "annualReturn", names.annualReturn),
  field("stress_two", "minBuyMoney", "起投金额"),
  field("assist_one", "term", names.term),
  field("assist_two", "riskLevel", "风险等级"),
];

/** Fields at the top of the product's own page. */
export const abstractFields = [...listFields, field("long_field", "review", "点评")];

export function configuredDetail(product: Product, state: State): ConfiguredProductDetail {
  const { id, no, name, price, riskValue } = product;
  return {
    id,
    no,
    name,
    templateId: categoryOf(state, product).property,
    releaseStatus: product.state === "withdrawn" ? WITHDRAWN : RELEASED,
    advisorShareConfig: no === example.layoutProduct.no ? 1 : 0,
    watermark: true,
    canReservationStatus: isOpenForReservations(state, product),
    totalReservedAmount: remainingAmount(state, product),
    reserveTotalPeople: remainingPlaces(state, product),
    minAmount: price,
    property: enumType.productType.SECURITY_PRIVATE_FUND,
    currencyUnit: UNIT,
    unitTypeStr: UNIT,
    riskEvaluation: 1,
    riskLevel: levelOf(riskValue),
  };
}
