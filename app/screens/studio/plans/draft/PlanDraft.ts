import type { PlanCategory } from "@/net/records/AssetsPlan";
import type { Id } from "@/net/records/Id";

/** The state of a plan's editor. */
export interface PlanDraft {
  name: string;
  introduction: string;
  /** The plan's total in 万元. Missing until the adviser has entered it. */
  totalAmount?: number | string;
  assetsCategory: DraftCategory[];
}

export interface DraftCategory extends Omit<PlanCategory, "productList"> {
  assetsProduct: DraftProduct[];
  /** True for a template's category until the adviser has edited it. Its amounts may not suit this plan's total. */
  isUnchecked?: boolean;
}

export interface DraftProduct {
  /** The id of the product's entry in the plan. For a product that has just been added, it is the product's own id. */
  id?: Id;
  productId: Id;
  name: string;
  /** The typed amount, in `currencyUnit`. If it is missing, `minAmount` applies. */
  amount?: number | string;
  minAmount?: number;
  /** "元", "万元" or a unit of a foreign currency, such as "万美元". */
  currencyUnit?: string;
  newTemplate?: number;
}
