import type { Id } from "./Id";

/** An asset-allocation plan. In lists it has no categories. */
export interface AssetsPlan {
  id: number;
  /** The plan's id in the address of its shared page. */
  outId?: string;
  name: string;
  introduction?: string;
  /** In 万元. */
  totalAmount?: number | string;
  /** Risk levels joined by ",". */
  riskName?: string;
  /** For the enterprise's base plans: 1 if advisers may share them. */
  shareCfg?: number;
  /** Bits: 1 for a WeChat friend, 2 for the WeChat moments. */
  shareConfigValue?: number;
  categoryList?: PlanCategory[];
}

export interface PlanCategory {
  id: number;
  /** -1 for a category that the adviser has named. */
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
  /** Like `minAmount`, this is in the unit given by `currencyStr`. */
  amount?: number | string;
  minAmount?: number;
  amountType?: number;
  currencyStr?: string;
  newTemplate?: number;
}

/** The record that the plan editor sends. */
export interface AssetsPlanForm {
  name: string;
  totalAmount: number | string;
  introduction: string;
  assetsCategory: PlanCategoryForm[];
}

export interface PlanCategoryForm {
  /** 0 for a category that hasn't been saved yet. */
  id: number;
  categoryId: number;
  categoryName: string;
  ratio: number | string;
  assetsProduct: { id?: Id; productId: Id; amount?: number | string; amountType: number }[];
}
