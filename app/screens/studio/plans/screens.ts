import { screenName } from "@/common/screenName";
import type { ScreenEntries } from "@/navigation/defineScreens";
import { api } from "@/net/api";
import { CategoryAdd, type CategoryAddParams } from "./CategoryEditor/CategoryAdd";
import { CategoryEdit, type CategoryEditParams } from "./CategoryEditor/CategoryEdit";
import { CategoryList, type CategoryListParams } from "./CategoryList/CategoryList";
import { CategoryProducts, type CategoryProductsParams } from "./CategoryProducts/CategoryProducts";
import { examplePlan } from "./examplePlan";
import { PlanDetail, type PlanDetailParams } from "./PlanDetail/PlanDetail";
import { PlanAdd, type PlanAddParams } from "./PlanEditor/PlanAdd";
import { PlanEdit, type PlanEditParams } from "./PlanEditor/PlanEdit";
import { PlanList, type PlanListParams } from "./PlanList/PlanList";
import { PlanSend, type PlanSendParams } from "./PlanSend/PlanSend";
import { RemarkBox, type RemarkBoxParams } from "./PlanSend/RemarkBox";
import { TemplateList, type TemplateListParams } from "./TemplateList/TemplateList";

declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.STRATEGY_LIST]: PlanListParams;
    [screenName.STRATEGY_DETAIL]: PlanDetailParams;
    [screenName.STRATEGY_ADD]: PlanAddParams;
    [screenName.STRATEGY_EDIT]: PlanEditParams;
    [screenName.STRATEGY_TEMPLATE_LIST]: TemplateListParams;
    [screenName.STRATEGY_CATEGORY_ADD]: CategoryAddParams;
    [screenName.STRATEGY_CATEGORY_EDIT]: CategoryEditParams;
    [screenName.STRATEGY_CATEGORY_LIST]: CategoryListParams;
    [screenName.STRATEGY_CATEGORY_PRODUCT_LIST]: CategoryProductsParams;
    [screenName.STRATEGY_INVESTOR_SEND]: PlanSendParams;
    [screenName.LIGHT_BOX_STRATEGY_INVESTOR_SEND]: RemarkBoxParams;
  }
}

const ignore = () => {};

export const planScreens = {
  [screenName.STRATEGY_LIST]: {
    component: PlanList,
    example: { api: api.getAssetsList },
    examples: {
      customers: { api: api.getReservationAssets, value: 500001, hideMiniBar: true },
      none: { api: api.getReservationAssets, value: 500007, hideMiniBar: true },
    },
  },
  [screenName.STRATEGY_DETAIL]: {
    component: PlanDetail,
    example: { api: api.getAssetsDetail, value: 110003, my: true },
    examples: {
      base: { api: api.getAssetsDetail, value: 110001 },
      unshared: { api: api.getAssetsDetail, value: 110004 },
      single: { api: api.getAssetsDetail, value: 110005, my: true },
      customers: { api: api.getReservationAssetsDetail, value: 115002 },
      gone: { api: api.getAssetsDetail, value: 1 },
    },
  },
  [screenName.STRATEGY_ADD]: { component: PlanAdd, example: {} },
  [screenName.STRATEGY_EDIT]: { component: PlanEdit, example: { data: examplePlan.plan } },
  [screenName.STRATEGY_TEMPLATE_LIST]: { component: TemplateList, example: { onSelect: ignore } },
  [screenName.STRATEGY_CATEGORY_ADD]: { component: CategoryAdd, example: { amount: 400, totalAmount: 1000, onConfirm: ignore } },
  [screenName.STRATEGY_CATEGORY_EDIT]: {
    component: CategoryEdit,
    example: { ...examplePlan.category, amount: 500, totalAmount: 1000, onConfirm: ignore },
    examples: { foreign: { ...examplePlan.overseas, amount: 167, totalAmount: 1000, onConfirm: ignore } },
  },
  [screenName.STRATEGY_CATEGORY_LIST]: { component: CategoryList, example: { onSelect: ignore } },
  [screenName.STRATEGY_CATEGORY_PRODUCT_LIST]: {
    component: CategoryProducts,
    example: { categoryId: 5001, products: [], onConfirm: ignore },
  },
  [screenName.STRATEGY_INVESTOR_SEND]: { component: PlanSend, example: { data: { id: 110003 } } },
  [screenName.LIGHT_BOX_STRATEGY_INVESTOR_SEND]: { component: RemarkBox, example: { onConfirm: ignore } },
} satisfies Partial<ScreenEntries<"studio">>;
