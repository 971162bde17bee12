import { productType } from "@/common/enumType/products";
import { layoutFieldText } from "@/common/productItemModel/layoutFieldText";
import { endsOnDate, isFund, netValueLabel, typeOf } from "@/common/productItemModel/ProductFields";
import type { Product } from "@/net/records/Product";
import type { InvestmentFields, ItemOf } from "./ServiceItem";
import { splitAmount } from "./splitAmount";

export const investmentParse = (products: readonly Product[]): ItemOf<"INVEST_SERVICE">[] => products.map(parse);

function parse(product: Product): ItemOf<"INVEST_SERVICE"> {
  const serviceType = "INVEST_SERVICE";
  if (typeOf(product) === productType.INSURE) {
    const minAmount = splitAmount(product.minAmount, product.currencyUnit);
    return { serviceType, type: "INSURANCE", data: { ...product, minAmount } };
  }
  const fields = product.layoutStyleFieldVos?.length ? layoutFields(product) : plainFields(product);
  return { serviceType, type: "INVESTMENT", data: { ...product, ...fields } };
}

const emptyFields: InvestmentFields = {
  title: { value: "", name: "标题" },
  stress: { value: "", name: "强调字段" },
  assist_one: { value: "", name: "辅助字段1" },
  assist_two: { value: "", name: "辅助字段2" },
};

function plainFields(product: Product): InvestmentFields {
  const { name, annualReturn, netValue, term, returnDate, minAmount, currencyUnit } = product;
  const { title, assist_one, assist_two } = emptyFields;
  const type = typeOf(product);
  const benchmark = type === productType.TRUST_PLAN ? "预期年化收益率" : "业绩比较基准";
  const due = type === productType.P2P && endsOnDate(product) ? returnDate : term;
  return {
    title: { ...title, value: name },
    stress: isFund(product) ? { value: netValue || "-", name: netValueLabel(product) } : { value: annualReturn || "-", name: benchmark },
    assist_one: { ...assist_one, value: due ?? "" },
    assist_two: { ...assist_two, value: `${minAmount || "-"}${currencyUnit ?? ""}起投` },
  };
}

/** Returns the fields that the enterprise has configured, by their place in the row. */
function layoutFields({ layoutStyleFieldVos = [], dataJson }: Product): InvestmentFields {
  const filled = layoutStyleFieldVos.map(
    ({ fieldCode, fieldKey, fieldName }) => [fieldCode, { value: layoutFieldText(fieldKey, dataJson ?? {}), name: fieldName }] as const,
  );
  return { ...emptyFields, ...Object.fromEntries(filled) };
}
