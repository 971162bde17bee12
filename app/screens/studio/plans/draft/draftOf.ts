import { asArray } from "@/common/asArray";
import { asString } from "@/common/asString";
import { parseAmount, type Amount } from "@/common/parseAmount";
import type { AssetsPlan, PlanCategory, PlanProduct } from "@/net/records/AssetsPlan";
import { pointsOf } from "./basisPoints";
import type { DraftCategory, DraftProduct, PlanDraft } from "./PlanDraft";

/** In 万元, where neither the template nor the adviser names a total. */
const USUAL_TOTAL = 1000;

export const emptyDraft: PlanDraft = { name: "", introduction: "", assetsCategory: [] };

/** A stored plan, to be changed. */
export const draftOf = ({ name, introduction, totalAmount, categoryList }: AssetsPlan): PlanDraft => ({
  name: asString(name) ?? "",
  introduction: asString(introduction) ?? "",
  totalAmount: parseAmount(totalAmount) || undefined,
  assetsCategory: asArray(categoryList).map(categoryOf),
});

/** A new plan after a template. A total of the template's own beats the typed one. */
export const draftFromTemplate = (template: AssetsPlan, typed: Amount): PlanDraft => ({
  ...draftOf(template),
  totalAmount: parseAmount(template.totalAmount) || parseAmount(typed) || USUAL_TOTAL,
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
  // The server says 0 where none was named.
  amount: parseAmount(amount) || undefined,
});
