import { parseAmount, type Amount } from "@/common/parseAmount";
import { pointsOf, TOTAL_POINTS } from "./basisPoints";
import type { DraftCategory, DraftProduct } from "./PlanDraft";
import { areAmountsRight } from "./productAmounts";

/** The `categoryId` of all categories that advisers name themselves. */
export const OWN_CATEGORY = -1;
export const OWN_CATEGORY_NAME = "自定义分类";

/** The largest amount that a category may take, and the plan's total, both in 万元. */
export interface CategoryLimit {
  amount: number;
  totalAmount: Amount;
}

/** Returns the largest share that a category may take, in basis points. */
export const limitInPoints = ({ amount, totalAmount }: CategoryLimit): number =>
  Math.round((amount / parseAmount(totalAmount)) * TOTAL_POINTS) || 0;

export const canSaveCategory = (category: DraftCategory, limit: CategoryLimit): boolean => {
  const points = pointsOf(category.ratio);
  return category.categoryName !== "" && points > 0 && points <= limitInPoints(limit) && areAmountsRight(category, limit.totalAmount);
};

/** Changes the draft's category. The products are removed, because another category has other products. */
export function withCategory(draft: DraftCategory, { id: categoryId, name }: { id: number; name: string }): DraftCategory {
  if (categoryId === draft.categoryId) return draft;
  return { ...draft, categoryId, categoryName: categoryId === OWN_CATEGORY ? "" : name, assetsProduct: [] };
}

/** Returns the edited category for the plan. Products without an amount get their minimum. */
export const withMinimumAmounts = (draft: DraftCategory): DraftCategory => ({
  ...draft,
  ratio: pointsOf(draft.ratio) / 100,
  isUnchecked: undefined,
  assetsProduct: draft.assetsProduct.map(withAmount),
});

const withAmount = (product: DraftProduct): DraftProduct => ({
  ...product,
  amount: parseAmount(product.amount) || product.minAmount,
});
