import { enumType } from "@/common/enumType";
import type { ProductFamily } from "@/common/enumType/products";
import { escapeText } from "../pictures/svgPicture";
import type { State } from "../seed";
import { pictureOf } from "../seed/pictureOf";
import type { Product } from "../seed/products";
import { riskWarning } from "./notice";
import { figuresOf, soldOutText } from "./productFacts";

const { SharePage, productFirstProperty } = enumType;
const { INVEST_SERVICE, TRANSACTION_SERVICE, INS_SERVICE, INVEST_SERVICE_NEW } = productFirstProperty;

/** The path of a product's page, by the product's family. */
const pages: Readonly<Record<ProductFamily, string>> = {
  [INVEST_SERVICE]: SharePage.PRODUCT,
  [INVEST_SERVICE_NEW]: SharePage.PRODUCTV2,
  [TRANSACTION_SERVICE]: SharePage.LM_PRODUCT,
  [INS_SERVICE]: SharePage.INS_PRODUCT,
};

/** The number of figures that fit into one line. */
const FIGURES = 2;

/** Returns a row for each product, which opens the product's page, and a warning if any of them is an investment. */
export function serviceRows(products: readonly Product[], state: State): string {
  const hasInvestment = products.some(({ family }) => family === INVEST_SERVICE || family === INVEST_SERVICE_NEW);
  return products.map((product) => serviceRow(product, state)).join("") + (hasInvestment ? riskWarning : "");
}

function serviceRow(product: Product, state: State): string {
  const { family, name, outId } = product;
  const picture = pictureOf(family === INS_SERVICE ? "insurance" : "product", name);
  const soldOut = soldOutText(product);
  const figures = figuresOf(product, state)
    .slice(0, soldOut ? 1 : FIGURES)
    .map(([label, value]) => `${label} ${value}`);
  return `<a class="row" href="${pages[family]}?value=${outId}"><img src="${picture}" alt=""><span>${escapeText(name)}<small>${[soldOut, ...figures].filter(Boolean).join("　")}</small></span></a>`;
}
