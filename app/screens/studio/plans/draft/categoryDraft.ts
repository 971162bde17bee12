import { parseAmount, type Amount } from "@/common/parseAmount";
import { pointsOf, TOTAL_POINTS } from "./basisPoints";
import type { DraftCategory, DraftProduct } from "./PlanDraft";
import { areAmountsRight } from "./productAmounts";

/** Marks a category that the adviser names. */
export const OWN_CATEGORY = -1;
export const OWN_CATEGORY_NAME = "自定义分类";

/** What a category may take, in 万元, of which total. */
export interface CategoryLimit {
  amount: number;
  totalAmount: Amount;
}

/** The room in basis points. */
export const limitInPoints = ({ amount, totalAmount }: CategoryLimit): number =>
  Math.round((amount / parseAmount(totalAmount)) * TOTAL_POINTS) || 0;

export const canSaveCategory = (category: DraftCategory, room: CategoryLimit): boolean => {
  const points = pointsOf(category.ratio);
  return category.categoryName !== "" && points > 0 && points <= limitInPoints(room) && areAmountsRight(category, room.totalAmount);
};

/** Another category has other products; the same one, chosen again, changes nothing. */
export function withCategory(draft: DraftCategory, { id: categoryId, name }: { id: number; name: string }): DraftCategory {
  if (categoryId === draft.categoryId) return draft;
  return { ...draft, categoryId, categoryName: categoryId === OWN_CATEGORY ? "" : name, assetsProduct: [] };
}

/** As it is handed back: what has no amount gets its minimum. */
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
