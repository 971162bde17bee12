import { asArray } from "@/common/asArray";
import { asString } from "@/common/outsideValues";
import { parseAmount, type Amount } from "@/common/parseAmount";
import type { AssetsPlan, PlanCategory, PlanProduct } from "@/net/records/AssetsPlan";
import { pointsOf } from "./basisPoints";
import type { DraftCategory, DraftProduct, PlanDraft } from "./PlanDraft";

/** The total of a plan, in 万元, if it is missing both in the template and in the adviser's input. */
const DEFAULT_TOTAL = 1000;

export const emptyDraft: PlanDraft = { name: "", introduction: "", assetsCategory: [] };

/** Returns a draft for editing a saved plan. */
export const draftOf = ({ name, introduction, totalAmount, categoryList }: AssetsPlan): PlanDraft => ({
  name: asString(name) ?? "",
  introduction: asString(introduction) ?? "",
  totalAmount: parseAmount(totalAmount) || undefined,
  assetsCategory: asArray(categoryList).map(categoryOf),
});

/** Returns a draft for a new plan that is based on a template. The template's total takes precedence over the typed one. */
export const draftFromTemplate = (template: AssetsPlan, typed: Amount): PlanDraft => ({
  ...draftOf(template),
  totalAmount: parseAmount(template.totalAmount) || parseAmount(typed) || DEFAULT_TOTAL,
  assetsCategory: asArray(template.categoryList).map(({ categoryId, categoryName, ratio, productList }) => ({
    ...categoryOf({ id: 0, categoryId, categoryName, ratio, productList }),
    isUnchecked: true,
  })),
});

const categoryOf = ({ productList, categoryName, ratio, ...category }: PlanCategory): DraftCategory => ({
  ...category,
  categoryName: asString(categoryName) ?? "",
  ratio: pointsOf(ratio) / 100,
  assetsProduct: asArray(productList).map(productOf),
});

const productOf = ({ productName, currencyStr, amount, ...product }: PlanProduct): DraftProduct => ({
  ...product,
  name: asString(productName) ?? "-",
  currencyUnit: asString(currencyStr),
  // The server sends 0 for a missing amount.
  amount: parseAmount(amount) || undefined,
});
