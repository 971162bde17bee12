import { productType } from "../enumType/products";
import { endsOnDate, isFund, netValueLabel, typeOf, type ProductFields, type ProductFigures } from "./ProductFields";

type Figure = [value: string | number | undefined, label: string];

const { P2P, TRUST_PLAN, ASSET_MANAGEMENT_PLAN, STOCK_PRIVATE_FUND, MOTHER_FUND, OVERSEAS_INVEST } = productType;

function termOfLoan(product: ProductFields): Figure[] {
  if (endsOnDate(product)) return [[product.returnDate, "到期日"]];
  return [2, 3].includes(Number(product.termType)) ? [[product.term, "期限"]] : [];
}

const fourDecimals = (value: ProductFields["netValue"]) => (Number(value) ? Number(value).toFixed(4) : undefined);

function figuresOf(product: ProductFields): Figure[] {
  const { annualReturn, minAmount, currencyUnit, term } = product;
  const benchmark: Figure = [annualReturn, "业绩比较基准"];
  const minimum: Figure = [minAmount, `起投金额(${currencyUnit || "-"})`];
  if (isFund(product)) return [minimum, [fourDecimals(product.netValue), netValueLabel(product)], [term, "封闭期"]];
  switch (typeOf(product)) {
    case P2P:
      return [benchmark, minimum, ...termOfLoan(product)];
    case TRUST_PLAN:
      return [[annualReturn, "预期年化收益率"], minimum, [term, "期限"]];
    case ASSET_MANAGEMENT_PLAN:
      return [benchmark, [minAmount && `${minAmount}${currencyUnit ?? ""}`, "最低认购/参与金额"], [term, "存续期"]];
    case STOCK_PRIVATE_FUND:
    case MOTHER_FUND:
    case OVERSEAS_INVEST:
      return [benchmark, minimum, [term, "存续期"]];
    default:
      return [benchmark, minimum, [term, "期限"]];
  }
}

export function listFigures(product: ProductFields): ProductFigures {
  const figures = figuresOf(product);
  return [figures.map(([value]) => String(value || "-")), figures.map(([, label]) => label)];
}
