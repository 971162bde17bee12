/*
 * Connects the names of the plan screens with their parameters and their components. The
 * declaration works only at compile time and extends the app-wide `ScreenParams`, while
 * `planScreens` is the value that exists at runtime. Both use the same `screenName` constants as
 * keys, so a new screen needs an entry in each.
 */
import { screenName } from "@/common/screenName";
import type { ScreenComponents } from "@/navigation/defineScreens";
import { CategoryAdd, type CategoryAddParams } from "./CategoryEditor/CategoryAdd";
import { CategoryEdit, type CategoryEditParams } from "./CategoryEditor/CategoryEdit";
import { CategoryList, type CategoryListParams } from "./CategoryList/CategoryList";
import { CategoryProducts, type CategoryProductsParams } from "./CategoryProducts/CategoryProducts";
import { PlanDetail, type PlanDetailParams } from "./PlanDetail/PlanDetail";
import { PlanAdd, type PlanAddParams } from "./PlanEditor/PlanAdd";
import { PlanEdit, type PlanEditParams } from "./PlanEditor/PlanEdit";
import { PlanList, type PlanListParams } from "./PlanList/PlanList";
import { PlanSend, type PlanSendParams } from "./PlanSend/PlanSend";
import { RemarkBox, type RemarkBoxParams } from "./PlanSend/RemarkBox";
import { TemplateList, type TemplateListParams } from "./TemplateList/TemplateList";

/**
 * Merges with the interface of that module instead of replacing it. This works only while the file
 * has an import or export of its own, because otherwise the block would declare a new module.
 */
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

/**
 * `satisfies` checks the entries against the "studio" screens but keeps the exact type of each
 * component. `Partial` allows the object to hold only some of those screens.
 */
export const planScreens = {
  [screenName.STRATEGY_LIST]: PlanList,
  [screenName.STRATEGY_DETAIL]: PlanDetail,
  [screenName.STRATEGY_ADD]: PlanAdd,
  [screenName.STRATEGY_EDIT]: PlanEdit,
  [screenName.STRATEGY_TEMPLATE_LIST]: TemplateList,
  [screenName.STRATEGY_CATEGORY_ADD]: CategoryAdd,
  [screenName.STRATEGY_CATEGORY_EDIT]: CategoryEdit,
  [screenName.STRATEGY_CATEGORY_LIST]: CategoryList,
  [screenName.STRATEGY_CATEGORY_PRODUCT_LIST]: CategoryProducts,
  [screenName.STRATEGY_INVESTOR_SEND]: PlanSend,
  [screenName.LIGHT_BOX_STRATEGY_INVESTOR_SEND]: RemarkBox,
} satisfies Partial<ScreenComponents<"studio">>;
