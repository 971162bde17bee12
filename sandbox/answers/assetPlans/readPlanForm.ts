/*
 * Turns the form of an asset plan into the fields to store, or refuses it at the first invalid
 * entry. `readPlanForm` reads the categories, which in turn read their products, and checks them
 * against the state. It changes nothing in the state, so a caller that stores the result
 * afterwards never keeps half a plan.
 */
import { asString } from "@/common/outsideValues";
import type { AssetsPlanForm, PlanCategoryForm } from "@/net/records/AssetsPlan";
import { refuse } from "../../platform/Refusal";
import type { State } from "../../seed";
import { type AssetPlan, OWN_CATEGORY, type PlannedCategory, type PlannedProduct } from "../../seed/assetPlans";
import { isListed, productBy } from "../../selectors/products";
import type { Sent } from "../answersFor";

/**
 * The ids and the owner are left out, because the form must not decide them.
 */
type PlanFields = Pick<AssetPlan, "name" | "introduction" | "totalAmount" | "categories">;

/**
 * Checks a plan's form and returns the fields to store. The `id` of each category and product is ignored, because saving
 * replaces them all.
 */
export function readPlanForm({ totalAmount, assetsCategory = [], ...sent }: Sent<AssetsPlanForm>, state: State): PlanFields {
  const name = asString(sent.name)?.trim() || refuse("请填写资产配置方案名称");
  // Written as a negation so that NaN is refused too: "abc" would pass a check for `<= 0`.
  if (!(Number(totalAmount) > 0)) refuse("请填写资产配置金额");
  const categories = assetsCategory.map((category) => readCategory(category, state));
  // Adds up hundredths of a percent, because sums of whole numbers are exact.
  const whole = categories.reduce((sum, { ratio }) => sum + Math.round(ratio * 100), 0);
  // 33.33, 33.33 and 33.34 give 3333 + 3333 + 3334 = 10000.
  if (whole !== 100_00) refuse("各分类占比之和须为100%");
  return { name, introduction: asString(sent.introduction) ?? "", totalAmount: Number(totalAmount), categories };
}

function readCategory({ categoryId, ratio, assetsProduct = [], ...sent }: Sent<PlanCategoryForm>, state: State): PlannedCategory {
  const id = Number(categoryId);
  if (id !== OWN_CATEGORY && !state.categories.some((known) => known.id === id)) refuse("产品分类不存在");
  const name = asString(sent.categoryName);
  if (!name || !(Number(ratio) > 0)) return refuse("请填写分类名称和占比");
  return {
    categoryId: id,
    name,
    ratio: Number(ratio),
    products: assetsProduct.map((product) => readProduct(product, state)),
  };
}

function readProduct({ productId, amount }: Sent<PlanCategoryForm["assetsProduct"][number]>, state: State): PlannedProduct {
  const product = productBy(state, productId) ?? refuse("产品不存在");
  if (!isListed(product)) refuse(`“${product.name}”已下架，请从方案中移除`);
  // Without a usable amount, the product's price is planned.
  return { id: product.id, amount: Number(amount) || product.price };
}
