import type { Id } from "./Id";

/** An asset-allocation plan; a list row has no categories. */
export interface AssetsPlan {
  id: number;
  /** The id that the shared page is asked for. */
  outId?: string;
  name: string;
  introduction?: string;
  /** In 万元. */
  totalAmount?: number | string;
  /** Risk levels joined by ",". */
  riskName?: string;
  /** 1: a base plan may be shared. */
  shareCfg?: number;
  /** Bits: 1 WeChat friend, 2 WeChat moments. */
  shareConfigValue?: number;
  categoryList?: PlanCategory[];
}

export interface PlanCategory {
  id: number;
  /** -1 marks a category that the adviser named. */
  categoryId: number;
  categoryName: string;
  /** Its share of the total, in percent. */
  ratio: number | string;
  productList?: PlanProduct[];
}

export interface PlanProduct {
  id: number;
  productId: number;
  productName: string;
  /** In the unit that `currencyStr` names, as the next. */
  amount?: number | string;
  minAmount?: number;
  amountType?: number;
  currencyStr?: string;
  newTemplate?: number;
}

/** A plan as the editors save it. */
export interface AssetsPlanForm {
  name: string;
  totalAmount: number | string;
  introduction: string;
  assetsCategory: PlanCategoryForm[];
}

export interface PlanCategoryForm {
  /** 0 for a category that is not stored yet. */
  id: number;
  categoryId: number;
  categoryName: string;
  ratio: number | string;
  assetsProduct: { id?: Id; productId: Id; amount?: number | string; amountType: number }[];
}
