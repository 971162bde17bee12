import { enumType } from "@/common/enumType";
import { env } from "@/common/env";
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

declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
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
    [screenName.BANK]: {};
    [screenName.SERVICE_V2_DETAIL]: ConfiguredDetailParams;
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
    [screenName.SERVICE_WEALTH_DETAIL]: WealthDetailParams;
    [screenName.SERVICE_WEALTHNEWS_LIST]: {};
  }
}

const { INVEST_SERVICE_NEW, INS_SERVICE } = enumType.productFirstProperty;
const { shareEntityType } = enumType;

const configured = { no: "NP50001", templateId: 611 };
const poster: ProductPosterParams = {
  ...configured,
  uri: `${env.kro.baseH5}/pictures/poster/${encodeURIComponent("启航混合策略私募基金")}.svg`,
  productName: "启航混合策略私募基金",
  advisorShareConfig: 1,
};
const paidOnline = {
  productId: 40005,
  productName: "颐享岁月养老年金保险",
  productDetailUrl: `${env.kro.insH5}/policy/product/40005?reference=`,
};

/** Returns the parameters for a module of the example product. The sandbox numbers the modules from 1, in the order of their tabs. */
const moduleOf = (moduleTypeId: number): DetailModuleProps => ({
  ...configured,
  moduleTypeId,
  productName: poster.productName,
  advisorShareConfig: 1,
});

/** A reservation of the sandbox that can still be changed. */
const changed: AppointFormParams = {
  productId: 20005,
  modified: true,
  appoint: {
    category: 1,
    status: 0,
    customerInfo: { id: 1001, name: "王建国" },
    otherInfo: { kroId: 650002 },
    reservationAmount: 200,
    reservationDate: "2027-01-15 10:00:00",
  },
};

export const screens = defineScreens<"products">({
  [screenName.SERVICE_LIST]: { component: ServiceList, example: {}, examples: { insurance: { data: { type: [INS_SERVICE] } } } },
  [screenName.SERVICE_DETAIL]: {
    component: ProductDetail,
    example: { product: { id: 20001 } },
    examples: { fund: { product: { id: 20101 } }, older: { product: { id: 20202 }, newTemplate: 0 } },
  },
  [screenName.SERVICE_DETAIL_NETVALUE]: {
    component: NetValueHistory,
    example: { netValueList: [{ date: "2026-12-18", netValueStr: "1.0560" }] },
  },
  [screenName.SERVICE_DETAIL_BASICINFO]: {
    component: ProductFacts,
    example: { productDetail: { detailFields: [{ key: "term", name: "期限", value: "12个月" }] } },
  },
  [screenName.SERVICE_DETAIL_ITEM]: {
    component: ProductItem,
    example: { item: { key: "1", name: "风险揭示" }, productId: 20001 },
    examples: {
      files: { item: { key: "6", name: "项目附件", value: "20001" }, productId: 20001 },
      accounts: {
        item: { key: "8", name: "募集账号", value: [{ accountName: "稳盈募集专户", bankName: "云桥银行", accountNo: "1219 0888" }] },
        productId: 20001,
        productName: "稳盈季季鑫一号",
      },
    },
  },
  [screenName.SERVICE_MARKETINGCOPY]: { component: MarketingCopy, example: { id: 20001 } },
  [screenName.SERVICE_APPOINT]: {
    component: AppointForm,
    example: { productId: 20201, newTemplate: 1 },
    examples: { configured: { productNo: configured.no, type: INVEST_SERVICE_NEW }, changed },
  },
  [screenName.SERVICE_REPAYMENT]: {
    component: RepaymentPlan,
    example: { product: { productId: 20201, reservationDate: "2027-01-15", reservationAmount: 100 } },
  },
  [screenName.SERVICE_RAISEACCOUNT]: { component: RaiseAccounts, example: { product: { id: 20201 } } },
  [screenName.SERVICE_ONLINEINS]: {
    component: InsurancePage,
    example: { uri: `${env.kro.insH5}/product?id=40001` },
    examples: { paid: { uri: paidOnline.productDetailUrl, insurance: paidOnline, shareType: shareEntityType.H5 } },
  },
  [screenName.SERVICE_TRANSACTION_DETAIL]: { component: AffairsPage, example: { uri: `${env.kro.h5}/productDetailLM.html?value=30001` } },
  [screenName.SERVICE_INFORMATION]: { component: Materials, example: { params: { productId: 30001 } } },
  [screenName.BANK]: { component: Bank, example: {} },

  [screenName.SERVICE_V2_DETAIL]: {
    component: ConfiguredDetail,
    example: { product: configured },
    examples: { soldOut: { product: { ...configured, no: "NP50002" } }, withdrawn: { product: { ...configured, no: "NP50003" } } },
  },
  [screenName.SERVICE_DETAIL_MATERIAL]: { component: ModuleScreen, example: moduleOf(1) },
  [screenName.SERVICE_DETAIL_DETAIL]: { component: ModuleScreen, example: moduleOf(2) },
  [screenName.SERVICE_DETAIL_VALUE]: { component: ModuleScreen, example: moduleOf(3) },
  [screenName.SERVICE_DETAIL_BASICINFORMATION]: { component: ModuleScreen, example: moduleOf(4) },
  [screenName.SERVICE_DETAIL_RAISEACCOUNT]: { component: ModuleScreen, example: moduleOf(5) },
  [screenName.SERVICE_DETAIL_PRODUCTTRAIN]: { component: ModuleScreen, example: moduleOf(6) },
  [screenName.SERVICE_DETAIL_PRODUCTATTACHMENT]: { component: ModuleScreen, example: moduleOf(7) },
  [screenName.SERVICE_V2_POSTER]: {
    component: ProductPoster,
    example: poster,
    examples: { watermarked: { ...poster, showWatermark: true } },
  },
  [screenName.SERVICE_V2_POSTER_SETTING]: { component: PosterSettings, example: poster },

  [screenName.SERVICE_WEALTH_LIST]: { component: WealthList, example: {} },
  [screenName.SERVICE_WEALTH_DETAIL]: { component: WealthDetail, example: { id: "CF125001" } },
  [screenName.SERVICE_WEALTHNEWS_LIST]: { component: WealthNewsList, example: {} },
});
