import type { AssetsPlan } from "@/net/records/AssetsPlan";
import { draftOf } from "./draft/draftOf";

const trust = { amountType: 1, currencyStr: "万元", newTemplate: 1 };

const plan: AssetsPlan = {
  id: 110003,
  name: "企业主家庭方案",
  introduction: "把家业与企业分开：信托、保险与现金三道防线。",
  totalAmount: 1000,
  categoryList: [
    {
      id: 1,
      categoryId: 5001,
      categoryName: "固定收益",
      ratio: 50,
      productList: [
        { id: 1, productId: 20012, productName: "稳盈季季鑫 12 号", amount: 300, minAmount: 10, ...trust },
        { id: 2, productId: 20001, productName: "稳盈季季鑫一号", amount: 200, minAmount: 10, ...trust },
      ],
    },
    {
      id: 2,
      categoryId: 5006,
      categoryName: "海外投资",
      ratio: 16.67,
      productList: [
        { ...trust, id: 1, productId: 20203, productName: "环球优选美元债一期", amount: 23, minAmount: 10, currencyStr: "万美元" },
      ],
    },
    { id: 3, categoryId: -1, categoryName: "企业周转金", ratio: 33.33 },
  ],
};
const [category, overseas] = draftOf(plan).assetsCategory;

/** A plan in the sandbox and two of its categories, as example data for the editors. */
export const examplePlan = { plan, category: category!, overseas: overseas! };
