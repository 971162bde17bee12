import type { PlanCategory } from "@/net/records/AssetsPlan";
import type { Id } from "@/net/records/Id";

/** A plan as it is being written. What is left of it, and what is wrong with it, is worked out from this. */
export interface PlanDraft {
  name: string;
  introduction: string;
  /** In 万元; nothing until it has been entered. */
  totalAmount?: number | string;
  assetsCategory: DraftCategory[];
}

export interface DraftCategory extends Omit<PlanCategory, "productList"> {
  assetsProduct: DraftProduct[];
  /** As a template brought it: nobody has looked yet whether its amounts suit this plan. */
  isUnchecked?: boolean;
}

export interface DraftProduct {
  /** Of the entry in the plan. */
  id?: Id;
  productId: Id;
  name: string;
  /** In the product's unit, as it was typed. Nothing until then: the minimum counts. */
  amount?: number | string;
  minAmount?: number;
  /** "元", "万元" or another currency's name. */
  currencyUnit?: string;
  newTemplate?: number;
}
