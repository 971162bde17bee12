/*
 * Provides a saved plan and the drafts of its first two categories, which `draftOf` derives once
 * when the module is loaded.
 */
import type { AssetsPlan } from "@/net/records/AssetsPlan";
import { draftOf } from "./draft/draftOf";

/**
 * Must be spread before `currencyStr` where a product has another currency, because the later
 * property wins.
 */
const trust = { amountType: 1, currencyStr: "万元", newTemplate: 1 };

/**
 * The shares add up to 100 %, so no further category fits. The first category's products take 300
 * + 200 = 500, exactly its 50 % of 1000. The last category has no product list.
 */
const plan: AssetsPlan = {
  id: 110003,
  name: "企业主家庭方案",
  introduction: "家里的钱与企业的钱分开放，周转金随时能用。",
  totalAmount: 1000,
  categoryList: [
    {
      id: 1,
      categoryId: 5001,
      categoryName: "固定收益",
      ratio: 50,
      productList: [
        { id: 1, productId: 20012, productName: "安泰供应链优选 5 号", amount: 300, minAmount: 50, ...trust },
        { id: 2, productId: 20001, productName: "稳盈季季鑫一号", amount: 200, minAmount: 50, ...trust },
      ],
    },
    {
      id: 2,
      categoryId: 5006,
      categoryName: "海外投资",
      ratio: 16.67,
      productList: [
        { ...trust, id: 1, productId: 20203, productName: "环球优选美元债一期", amount: 23, minAmount: 20, currencyStr: "万美元" },
      ],
    },
    { id: 3, categoryId: -1, categoryName: "企业周转金", ratio: 33.33 },
  ],
};
const [category, overseas] = draftOf(plan).assetsCategory;

/** A plan and two of its categories, for the tests of the editors. */
export const examplePlan = { plan, category: category!, overseas: overseas! };
