import { parseAmount } from "@/common/parseAmount";
import type { AssetsPlanForm } from "@/net/records/AssetsPlan";
import { leftPoints, pointsOf } from "./basisPoints";
import type { PlanDraft } from "./PlanDraft";

/** The only kind that the editors write. */
const AMOUNT_TYPE = 1;

/** What has to be known before a category can take its share. */
export const canAddCategory = ({ name, introduction, totalAmount, assetsCategory }: PlanDraft): boolean =>
  name !== "" && introduction !== "" && parseAmount(totalAmount) > 0 && leftPoints(assetsCategory) > 0;

/** The draft as it is saved. The platform expects the products' entries to be named in a new plan alone. */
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
