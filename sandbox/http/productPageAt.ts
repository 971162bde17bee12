import { enumType } from "@/common/enumType";
import { affairsPage } from "../pages/affairsPage";
import { comparisonPage } from "../pages/comparisonPage";
import { insurancePage } from "../pages/insurancePage";
import { productPage } from "../pages/productPage";
import type { State } from "../seed";
import { adviserOfLink } from "../selectors/advisers";
import type { Origins } from "./origins";

const { SharePage } = enumType;

type Address = { path: string; query: URLSearchParams };
type Page = (address: Address, state: State, origins: Origins) => string;

const investment: Page = ({ query }, ...context) => productPage(query, ...context);
const affairs: Page = ({ query }, ...context) => affairsPage(query, ...context);

const pages: Readonly<Record<string, Page>> = {
  [SharePage.PRODUCT]: investment,
  [SharePage.PRODUCTV2]: investment,
  [SharePage.LM_PRODUCT]: affairs,
  "/app/productDetailLM.html": affairs,
  [SharePage.INS_PRODUCT]: ({ query }, state, origins) =>
    insurancePage({ id: query.get("value"), adviser: adviserOfLink(state, query) }, state, origins),
  [SharePage.INS_PROPOSAL]: ({ query }, state, origins) => {
    const mark = `专属保险计划书 ${query.get("planId") ?? ""}`;
    return insurancePage({ id: query.get("value"), adviser: adviserOfLink(state, query), mark }, state, origins);
  },
  "/product": ({ query }, ...context) => insurancePage({ id: query.get("id") }, ...context),
  "/product/ID": ({ path }, ...context) => insurancePage({ id: idIn(path) }, ...context),
  "/product/ID/compare": ({ path, query }, state) => comparisonPage([idIn(path), ...(query.get("productIds") ?? "").split(",")], state),
  "/policy/product/ID": ({ path, query }, state, origins) => {
    const [, adviserId] = (query.get("reference") ?? "").split("|");
    const adviser = state.advisers.find(({ id }) => String(id) === adviserId);
    return insurancePage({ id: idIn(path), adviser, orderAt: path }, state, origins);
  },
};

const idIn = (path: string) => /\d+/.exec(path)?.[0] ?? null;

/** Returns a product's page on any of the enterprise's sites. */
export const productPageAt = (address: Address, state: State, origins: Origins): string | undefined =>
  pages[address.path.replace(/\/\d+/, "/ID")]?.(address, state, origins);
