import { parseAmount } from "@/common/parseAmount";
import type { AssetsPlanForm } from "@/net/records/AssetsPlan";
import { remainingPoints, pointsOf } from "./basisPoints";
import type { PlanDraft } from "./PlanDraft";

/** The only `amountType` that the app sends. */
const AMOUNT_TYPE = 1;

/** Returns whether another category can be added. The plan's name, introduction and total must be entered before. */
export const canAddCategory = ({ name, introduction, totalAmount, assetsCategory }: PlanDraft): boolean =>
  name !== "" && introduction !== "" && parseAmount(totalAmount) > 0 && remainingPoints(assetsCategory) > 0;

/** Returns the record that saves the draft. The platform expects the ids of the products' entries only for a new plan. */
export const planForm = ({ name, introduction, totalAmount, assetsCategory }: PlanDraft, isNew: boolean): AssetsPlanForm => ({
  name,
  totalAmount: parseAmount(totalAmount),
  introduction,
  assetsCategory: assetsCategory.map(({ assetsProduct, isUnchecked: _isUnchecked, ...category }) => ({
    ...category,
    ratio: pointsOf(category.ratio) / 100,
    assetsProduct: assetsProduct.map(({ id, productId, amount, minAmount }) => ({
      ...(isNew && { id }),
      productId,
      amount: parseAmount(amount) || minAmount,
      amountType: AMOUNT_TYPE,
    })),
  })),
});
