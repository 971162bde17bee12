import { isSameId } from "@/common/isSameId";
import type { Id } from "@/net/records/Id";
import type { ProductCategory } from "@/net/records/ProductCategory";

/** Chooses a tab: that of a category, or the first one of these families, values of `productFirstProperty`. */
export interface TabChoice {
  id?: Id;
  type?: number[];
}

/** The place of the chosen category; the first where there is no such one. */
export function firstTab(categories: readonly ProductCategory[], { id, type = [] }: TabChoice = {}): number {
  const isChosen = (category: ProductCategory) =>
    id === undefined ? type.includes(category.firstProperty ?? 0) : isSameId(category.id, id);
  return Math.max(0, categories.findIndex(isChosen));
}
