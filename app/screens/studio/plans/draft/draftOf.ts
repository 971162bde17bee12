import type { AssetsPlan, PlanCategory, PlanProduct } from "@/net/records/AssetsPlan";
import { numberIn, type Amount } from "./basisPoints";
import type { DraftCategory, DraftProduct, PlanDraft } from "./PlanDraft";

/** In 万元, where neither the template nor the adviser names a total. */
const USUAL_TOTAL = 1000;

export const emptyDraft: PlanDraft = { name: "", introduction: "", assetsCategory: [] };

/** A stored plan, to be changed. */
export const draftOf = ({ name, introduction, totalAmount, categoryList }: AssetsPlan): PlanDraft => ({
  name: name ?? "",
  introduction: introduction ?? "",
  totalAmount,
  assetsCategory: (categoryList ?? []).map(categoryOf),
});

/** A new plan after a template. A total of the template's own beats the typed one. */
export const draftAfter = (template: AssetsPlan, typed: Amount): PlanDraft => ({
  ...draftOf(template),
  totalAmount: numberIn(template.totalAmount) || numberIn(typed) || USUAL_TOTAL,
  assetsCategory: (template.categoryList ?? []).map(({ categoryId, categoryName, ratio, productList }) => ({
    ...categoryOf({ id: 0, categoryId, categoryName, ratio, productList }),
    isUnchecked: true,
  })),
});

const categoryOf = ({ productList, ...category }: PlanCategory): DraftCategory => ({
  ...category,
  assetsProduct: (productList ?? []).map(productOf),
});

const productOf = ({ productName: name, currencyStr: currencyUnit, amount, ...product }: PlanProduct): DraftProduct => ({
  ...product,
  name,
  currencyUnit,
  // The server says 0 where none was named.
  amount: numberIn(amount) || undefined,
});
