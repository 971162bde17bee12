import { productType } from "../enumType/products";
import { layoutFieldText } from "./layoutFieldText";
import { endsOnDate, isFund, netValueLabel, typeOf, type LayoutField, type ProductFields, type ProductFigures } from "./ProductFields";

const titleLabel = "标题";

function withNetValueDate([first = "", ...labels]: string[], { netValueDate }: ProductFields): string[] {
  return [netValueDate ? `${first}(${netValueDate})` : first, ...labels];
}

function layoutFigures(fields: LayoutField[], product: ProductFields): ProductFigures {
  const data = product.dataJson ?? {};
  const values = ["", "", "", ""];
  const labels = ["", "", "", titleLabel];
  for (const { fieldCode, fieldKey, fieldName } of fields) {
    const text = layoutFieldText(fieldKey, data);
    if (fieldCode === "stress") [values[0], labels[0]] = [text || "-", fieldName || "-"];
    if (fieldCode === "assist_two") [values[1], labels[1]] = [data[fieldKey] ? text : "", "-"];
    if (fieldCode === "assist_one") [values[2], labels[2]] = [text, "-"];
    if (fieldCode === "title") values[3] = text || "-";
  }
  return [values, withNetValueDate(labels, product)];
}

function headerFigures(fields: NonNullable<ProductFields["headerFields"]>, product: ProductFields): ProductFigures {
  const shown = fields.slice(0, 3);
  const values = shown.map(({ value }, index) => (value ? `${value}${index === 1 ? "起投" : ""}` : ""));
  const labels = shown.map(({ name }) => name ?? "");
  return [[...values, product.name ?? ""], withNetValueDate([...labels, titleLabel], product)];
}

function plainFigures(product: ProductFields): ProductFigures {
  const { annualReturn, netValue, minAmount, currencyUnit, term, returnDate, name } = product;
  const type = typeOf(product);
  const due = type === productType.P2P && endsOnDate(product) ? returnDate : term;
  const benchmark = type === productType.TRUST_PLAN ? "预期年化收益率" : "业绩比较基准";
  return [
    [
      String((isFund(product) ? netValue : annualReturn) || "-"),
      `${minAmount || "-"}${currencyUnit ?? ""}${minAmount ? "起投" : ""}`,
      String(due ?? ""),
      name ?? "",
    ],
    [isFund(product) ? netValueLabel(product) : benchmark, "-", "-", titleLabel],
  ];
}

export function detailFigures(product: ProductFields): ProductFigures {
  const { layoutStyleFieldVos, headerFields } = product;
  if (typeOf(product) === productType.INSURE) return [[], []];
  if (layoutStyleFieldVos?.length) return layoutFigures(layoutStyleFieldVos, product);
  return headerFields?.length ? headerFigures(headerFields, product) : plainFigures(product);
}
