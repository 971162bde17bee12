/*
 * Turns the adviser's choice into the parameters of the list request. The key type and the `order
 * by` text both follow from the constant tables, so a new sort field is added in `sortFields`
 * alone.
 */
import type { InvestmentSide } from "@/cards/Invest/investmentSides";
import type { ProductCategory } from "@/net/records/ProductCategory";

/** The fields by which the server can sort, with their labels. */
export const sortFields = [
  { key: "performanceDate", name: "签约日期" },
  { key: "signAmount", name: "签约金额" },
  { key: "expiryDate", name: "到期日" },
] as const;

export type OrderKey = (typeof sortFields)[number]["key"];

export const directions = [
  { name: "正序", type: "asc" },
  { name: "倒序", type: "desc" },
] as const;

export interface InvestmentChoice {
  isOver: InvestmentSide;
  /** Lists only products of this category. */
  category?: ProductCategory;
  order?: { key: OrderKey; direction: (typeof directions)[number] };
}

/**
 * Leaves out the keys of parts that are not chosen. `signAmount` with "倒序" adds `order by
 * signAmount desc`.
 */
export const investmentQuery = ({ isOver, category, order }: InvestmentChoice) => ({
  isOver,
  ...(category && { categoryId: category.id }),
  ...(order && { orderBy: `order by ${order.key} ${order.direction.type}` }),
});
