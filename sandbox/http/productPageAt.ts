import { enumType } from "@/common/enumType";
import { productBy } from "../figures/products";
import { affairsPage } from "../pages/affairsPage";
import { comparisonPage } from "../pages/comparisonPage";
import { insurancePage } from "../pages/insurancePage";
import { productPage } from "../pages/productPage";
import type { State } from "../seed";
import type { Product } from "../seed/products";
import type { Origins } from "./origins";

const { SharePage, productFirstProperty } = enumType;
const { INVEST_SERVICE, TRANSACTION_SERVICE, INS_SERVICE, INVEST_SERVICE_NEW } = productFirstProperty;

type Address = { path: string; query: URLSearchParams };
type Page = (address: Address, state: State, origins: Origins) => string;

const investment: Page = ({ query }, state, origins) =>
  productPage(named(state, query.get("value"), [INVEST_SERVICE, INVEST_SERVICE_NEW]), origins);

const affairs: Page = ({ query }, state, origins) => affairsPage(named(state, query.get("value"), [TRANSACTION_SERVICE]), origins);

const insuranceOf = (state: State, id: string | null) => named(state, id, [INS_SERVICE]);

const pages: Readonly<Record<string, Page>> = {
  [SharePage.PRODUCT]: investment,
  [SharePage.PRODUCTV2]: investment,
  [SharePage.LM_PRODUCT]: affairs,
  "/app/productDetailLM.html": affairs,
  [SharePage.INS_PRODUCT]: ({ query }, state, origins) => insurancePage(insuranceOf(state, query.get("value")), origins),
  [SharePage.INS_PROPOSAL]: ({ query }, state, origins) =>
    insurancePage(insuranceOf(state, query.get("value")), origins, `专属保险计划书 ${query.get("planId") ?? ""}`),
  "/product": ({ query }, state, origins) => insurancePage(insuranceOf(state, query.get("id")), origins),
  "/product/ID": ({ path }, state, origins) => insurancePage(insuranceOf(state, idIn(path)), origins),
  "/product/ID/compare": ({ path, query }, state) =>
    comparisonPage([idIn(path), ...(query.get("productIds") ?? "").split(",")].map((id) => insuranceOf(state, id))),
  "/policy/product/ID": ({ path, query }, state, origins) => {
    const [, , , adviser] = (query.get("reference") ?? "").split("|");
    return insurancePage(
      insuranceOf(state, idIn(path)),
      origins,
      ["在线投保", adviser && `推荐顾问：${adviser}`].filter(Boolean).join("，"),
    );
  },
};

const idIn = (path: string) => /\d+/.exec(path)?.[0] ?? null;

/** A product's page, whichever of the enterprise's sites it is on. */
export const productPageAt = (address: Address, state: State, origins: Origins): string | undefined =>
  pages[address.path.replace(/\/\d+/, "/ID")]?.(address, state, origins);

/** The first one of these families stands in for any that isn't there. */
function named(state: State, name: string | null, families: readonly number[]): Product {
  const products = state.products.filter(({ family }) => families.includes(family));
  return productBy({ ...state, products }, name) ?? products[0]!;
}
