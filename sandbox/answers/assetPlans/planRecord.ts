import type { AssetsPlan, PlanCategory, PlanProduct } from "@/net/records/AssetsPlan";
import type { State } from "../../seed";
import type { AssetPlan, PlannedCategory, PlannedProduct } from "../../seed/assetPlans";
import { unitOf } from "../../seed/productTexts";
import { productBy } from "../../selectors/products";
import { riskNames } from "../customers/customerRecord";

/** The value of `amountType` for plain amounts. The app sends no other value. */
const AMOUNT = 1;

/** Returns a plan as lists show it. */
export function planRow(plan: AssetPlan, state: State): AssetsPlan {
  const { id, outId, name, introduction, totalAmount } = plan;
  return { id, outId, name, introduction, totalAmount, riskName: riskNameOf(plan, state) };
}

/** Returns a plan with its categories and products. Their ids begin at 1, because the app gives new entries the id 0. */
export function planDetail(plan: AssetPlan, state: State): AssetsPlan {
  const { shareConfigValue = 0, categories } = plan;
  return {
    ...planRow(plan, state),
    shareCfg: shareConfigValue ? 1 : 0,
    shareConfigValue,
    categoryList: categories.map((category, index) => categoryEntry(category, index, state)),
  };
}

const categoryEntry = ({ categoryId, name, ratio, products }: PlannedCategory, index: number, state: State): PlanCategory => ({
  id: index + 1,
  categoryId,
  categoryName: name,
  ratio,
  productList: products.map((product, place) => productEntry(product, place, state)),
});

function productEntry({ id: productId, amount }: PlannedProduct, index: number, state: State): PlanProduct {
  const product = productBy(state, productId)!;
  return {
    id: index + 1,
    productId,
    productName: product.name,
    amount,
    minAmount: product.price,
    amountType: AMOUNT,
    currencyStr: unitOf(product),
    newTemplate: product.isOlder ? 0 : 1,
  };
}

/** Returns the names of the products' risk levels, lowest first. */
function riskNameOf({ categories }: AssetPlan, state: State): string {
  const levels = new Set(categories.flatMap(({ products }) => products.map(({ id }) => productBy(state, id)!.riskValue)));
  return [...levels]
    .toSorted((a, b) => a - b)
    .map((level) => riskNames[level])
    .join(",");
}
