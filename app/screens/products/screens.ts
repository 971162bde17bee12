/*
 * Ties the names of the product screens to their classes and to the types of their parameters. The
 * merged interface exists only for the compiler, while the table passed to `defineScreens` exists
 * at run time. Both use the same 26 constants in the same order, so a new screen needs a line in
 * each. Importing this module also loads the classes of all these screens, since the table refers
 * to them directly.
 */
import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { AffairsPage, type AffairsPageParams } from "./AffairsPage/AffairsPage";
import { AppointForm, type AppointFormParams } from "./AppointForm/AppointForm";
import { Bank } from "./Bank/Bank";
import { ConfiguredDetail, type ConfiguredDetailParams } from "./ConfiguredDetail/ConfiguredDetail";
import type { DetailModuleProps } from "./DetailModules/DetailModuleProps";
import { ModuleScreen } from "./DetailModules/ModuleScreen";
import { InsurancePage, type InsurancePageParams } from "./InsurancePage/InsurancePage";
import { MarketingCopy, type MarketingCopyParams } from "./MarketingCopy/MarketingCopy";
import { Materials, type MaterialsParams } from "./Materials/Materials";
import { NetValueHistory, type NetValueHistoryParams } from "./NetValueHistory/NetValueHistory";
import { PosterSettings, type PosterSettingsParams } from "./PosterSettings/PosterSettings";
import { ProductDetail, type ProductDetailParams } from "./ProductDetail/ProductDetail";
import { ProductFacts, type ProductFactsParams } from "./ProductFacts/ProductFacts";
import { ProductItem, type ProductItemParams } from "./ProductItem/ProductItem";
import { ProductPoster, type ProductPosterParams } from "./ProductPoster/ProductPoster";
import { RaiseAccounts, type RaiseAccountsParams } from "./RepaymentPlan/RaiseAccounts";
import { RepaymentPlan, type RepaymentPlanParams } from "./RepaymentPlan/RepaymentPlan";
import { ServiceList, type ServiceListParams } from "./ServiceList/ServiceList";
import { WealthDetail, type WealthDetailParams } from "./WealthDetail/WealthDetail";
import { WealthList } from "./WealthList/WealthList";
import { WealthNewsList } from "./WealthNewsList/WealthNewsList";

/**
 * Merges these entries into the `ScreenParams` interface of that module instead of creating a new
 * one. The path must therefore name the module that declares the interface. If another declaration
 * merged into it has one of these keys with a different type, the compiler reports an error.
 */
declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    /**
     * A computed key in an interface must have a literal or unique symbol type, so the members of
     * `screenName` can't be widened to plain `string`.
     */
    [screenName.SERVICE_LIST]: ServiceListParams;
    [screenName.SERVICE_DETAIL]: ProductDetailParams;
    [screenName.SERVICE_DETAIL_NETVALUE]: NetValueHistoryParams;
    [screenName.SERVICE_DETAIL_BASICINFO]: ProductFactsParams;
    [screenName.SERVICE_DETAIL_ITEM]: ProductItemParams;
    [screenName.SERVICE_MARKETINGCOPY]: MarketingCopyParams;
    [screenName.SERVICE_APPOINT]: AppointFormParams;
    [screenName.SERVICE_REPAYMENT]: RepaymentPlanParams;
    [screenName.SERVICE_RAISEACCOUNT]: RaiseAccountsParams;
    [screenName.SERVICE_ONLINEINS]: InsurancePageParams;
    [screenName.SERVICE_TRANSACTION_DETAIL]: AffairsPageParams;
    [screenName.SERVICE_INFORMATION]: MaterialsParams;
    /**
     * `{}` names no parameters. As a type it also accepts objects with properties, so it doesn't
     * by itself reject surplus ones.
     */
    [screenName.BANK]: {};
    /**
     * Separate from `SERVICE_DETAIL`: the examples open that one with a product's `id`, and this
     * one with a `no` and a `templateId`.
     */
    [screenName.SERVICE_V2_DETAIL]: ConfiguredDetailParams;
    /**
     * This name and the six after it share one parameter type and, in the table below, one class.
     * A change to `DetailModuleProps` or `ModuleScreen` thus affects seven screens.
     */
    [screenName.SERVICE_DETAIL_MATERIAL]: DetailModuleProps;
    [screenName.SERVICE_DETAIL_DETAIL]: DetailModuleProps;
    [screenName.SERVICE_DETAIL_VALUE]: DetailModuleProps;
    [screenName.SERVICE_DETAIL_BASICINFORMATION]: DetailModuleProps;
    [screenName.SERVICE_DETAIL_RAISEACCOUNT]: DetailModuleProps;
    [screenName.SERVICE_DETAIL_PRODUCTTRAIN]: DetailModuleProps;
    [screenName.SERVICE_DETAIL_PRODUCTATTACHMENT]: DetailModuleProps;
    [screenName.SERVICE_V2_POSTER]: ProductPosterParams;
    [screenName.SERVICE_V2_POSTER_SETTING]: PosterSettingsParams;
    [screenName.SERVICE_WEALTH_LIST]: {};
    /**
     * `WealthList` opens this screen with `{ id: item.id }`, so a further required parameter would
     * have to be supplied there as well.
     */
    [screenName.SERVICE_WEALTH_DETAIL]: WealthDetailParams;
    [screenName.SERVICE_WEALTHNEWS_LIST]: {};
  }
}

/**
 * The bracketed keys are evaluated when the module loads. If two constants had the same value, the
 * later class would silently replace the earlier one.
 */
export const screens = defineScreens<"products">({
  [screenName.SERVICE_LIST]: ServiceList,
  [screenName.SERVICE_DETAIL]: ProductDetail,
  [screenName.SERVICE_DETAIL_NETVALUE]: NetValueHistory,
  [screenName.SERVICE_DETAIL_BASICINFO]: ProductFacts,
  [screenName.SERVICE_DETAIL_ITEM]: ProductItem,
  [screenName.SERVICE_MARKETINGCOPY]: MarketingCopy,
  [screenName.SERVICE_APPOINT]: AppointForm,
  [screenName.SERVICE_REPAYMENT]: RepaymentPlan,
  [screenName.SERVICE_RAISEACCOUNT]: RaiseAccounts,
  [screenName.SERVICE_ONLINEINS]: InsurancePage,
  [screenName.SERVICE_TRANSACTION_DETAIL]: AffairsPage,
  [screenName.SERVICE_INFORMATION]: Materials,
  [screenName.BANK]: Bank,
  [screenName.SERVICE_V2_DETAIL]: ConfiguredDetail,
  [screenName.SERVICE_DETAIL_MATERIAL]: ModuleScreen,
  [screenName.SERVICE_DETAIL_DETAIL]: ModuleScreen,
  [screenName.SERVICE_DETAIL_VALUE]: ModuleScreen,
  [screenName.SERVICE_DETAIL_BASICINFORMATION]: ModuleScreen,
  [screenName.SERVICE_DETAIL_RAISEACCOUNT]: ModuleScreen,
  [screenName.SERVICE_DETAIL_PRODUCTTRAIN]: ModuleScreen,
  [screenName.SERVICE_DETAIL_PRODUCTATTACHMENT]: ModuleScreen,
  [screenName.SERVICE_V2_POSTER]: ProductPoster,
  [screenName.SERVICE_V2_POSTER_SETTING]: PosterSettings,
  [screenName.SERVICE_WEALTH_LIST]: WealthList,
  [screenName.SERVICE_WEALTH_DETAIL]: WealthDetail,
  [screenName.SERVICE_WEALTHNEWS_LIST]: WealthNewsList,
});
