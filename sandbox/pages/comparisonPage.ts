/*
 * Lays out insurance products side by side in a table, with a column for each product and a row
 * for each property. The ids are resolved to products once, and every row runs through that same
 * list, which keeps the columns aligned. If no product is left, a substitute page asks the reader
 * to choose again.
 */
import { enumType } from "@/common/enumType";
import { escapeText } from "../pictures/svgPicture";
import type { State } from "../seed";
import { insuranceKindOf, insuredAgesOf } from "../seed/insuranceKinds";
import type { Product } from "../seed/products";
import { priceText } from "../seed/productTexts";
import { shownProducts } from "../selectors/recommendations";
import { gonePage } from "./gonePage";
import { sitePage } from "./sitePage";

/** Keeps the columns wide enough to read. If they don't all fit on the phone, they scroll beside the labels of the rows. */
const style = `.compared { overflow-x: auto; }
.compared td { min-width: 92px; vertical-align: top; }
.compared th { position: sticky; left: 0; background: #fff; vertical-align: top; }`;

export function comparisonPage(ids: readonly unknown[], state: State): string {
  const products = shownProducts(state, ids, enumType.productFirstProperty.INS_SERVICE);
  if (products.length === 0) return gonePage("产品对比", "请返回后重新选择产品。", { site: "insurance" });
  // Makes one row from a function that reads a value from a product. The value is escaped here, so
  // `valueOf` has to return plain text, not markup.
  const row = (title: string, valueOf: (product: Product) => string) =>
    `<tr><th>${title}</th>${products.map((product) => `<td>${escapeText(valueOf(product))}</td>`).join("")}</tr>`;
  // Age, period, payment and covers are derived from the product's name. Of each cover only the
  // first element is printed, so covers starting with A and B give "A、B".
  const body = `<section><h1>产品对比</h1><div class="compared"><table>
${row("产品", ({ name }) => name)}
${row("参考保费", (product) => `${priceText(product)}/年起`)}
${row("投保年龄", ({ name }) => insuredAgesOf(name))}
${row("保险期间", ({ name }) => insuranceKindOf(name).period)}
${row("缴费方式", ({ name }) => insuranceKindOf(name).payment)}
${row("保障责任", ({ name }) =>
  insuranceKindOf(name)
    .covers.map(([cover]) => cover)
    .join("、"),
)}
</table></div></section>`;
  return sitePage({ title: "产品对比", body, style, site: "insurance" });
}
