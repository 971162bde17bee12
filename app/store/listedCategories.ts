import { asArray } from "@/common/asArray";
import { enumType } from "@/common/enumType";
import type { ProductCategory } from "@/net/records/ProductCategory";

const families = new Set<number>(Object.values(enumType.productFirstProperty));

/** Returns the visible categories, except for those of a family that this app doesn't know. A newer server may send such families. */
export const listedCategories = (categories: readonly ProductCategory[] | undefined): ProductCategory[] =>
  asArray(categories).filter(({ visible, firstProperty }) => visible && families.has(Number(firstProperty)));
