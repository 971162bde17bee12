import { screenName } from "@/common/screenName";
import type { TabProps } from "@/common/tabModel";
import { defineScreens } from "@/navigation/defineScreens";
import { api } from "@/net/api";
import type { Customer } from "@/net/records/Customer";
import { ActivitySignUps, type ActivitySignUpsParams } from "./ActivitySignUps/ActivitySignUps";
import { AffairsOrders, type AffairsOrdersParams } from "./AffairsOrders/AffairsOrders";
import { AttachmentClasses, type AttachmentClassesParams } from "./AttachmentClasses/AttachmentClasses";
import { BankCardEdit, type BankCardEditParams } from "./BankCardEdit/BankCardEdit";
import { BankCards, type BankCardsParams } from "./BankCards/BankCards";
import { CalendarAdd, type CalendarAddParams } from "./CalendarAdd/CalendarAdd";
import { CalendarDetail, type CalendarDetailParams } from "./CalendarDetail/CalendarDetail";
import { CalendarList, type CalendarListParams } from "./CalendarList/CalendarList";
import { CalendarSelect, type CalendarSelectParams } from "./CalendarSelect/CalendarSelect";
import { ContactsImport, type ContactsImportParams } from "./ContactsImport/ContactsImport";
import { CustomerAdd, type CustomerAddParams } from "./CustomerAdd/CustomerAdd";
import { CustomerDetail, type CustomerDetailParams } from "./CustomerDetail/CustomerDetail";
import { CustomerEdit, type CustomerEditParams } from "./CustomerEdit/CustomerEdit";
import { CustomerPicker, type InvestorPickerParams } from "./CustomerPicker/CustomerPicker";
import { Customers } from "./Customers/Customers";
import { CustomerSources, type CustomerSourcesParams } from "./CustomerSources/CustomerSources";
import { Investments, type InvestmentsParams } from "./Investments/Investments";
import { Policies, type PoliciesParams } from "./Policies/Policies";
import { RiskEvaluation, type RiskEvaluationParams } from "./RiskEvaluation/RiskEvaluation";
import { SignUpPicker, type SignUpPickerParams } from "./SignUpPicker/SignUpPicker";
import { TrackingAdd, type TrackingAddParams } from "./TrackingAdd/TrackingAdd";
import { TrackingList } from "./TrackingList/TrackingList";

declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.INVESTOR_INVESTOR]: Partial<TabProps>;
    [screenName.INVESTOR_ADD]: CustomerAddParams;
    [screenName.INVESTOR_EDIT]: CustomerEditParams;
    [screenName.INVESTOR_CHANNEL_LIST]: CustomerSourcesParams;
    [screenName.INVESTOR_DETAIL]: CustomerDetailParams;
    [screenName.INVESTOR_INVEST_LIST]: InvestmentsParams;
    [screenName.INVESTOR_EVALUATION]: RiskEvaluationParams;
    [screenName.INVESTOR_ACTIVITY_LIST]: ActivitySignUpsParams;
    [screenName.INVESTOR_BUSINESS_LIST]: AffairsOrdersParams;
    [screenName.INVESTOR_INSURANCE_LIST]: PoliciesParams;
    [screenName.INVESTOR_BANK_LIST]: BankCardsParams;
    [screenName.INVESTOR_BANK_ADD]: BankCardEditParams;
    [screenName.INVESTOR_ATTACHMENT_CATEGORY_LIST]: AttachmentClassesParams;
    [screenName.INVESTOR_BATCH]: ContactsImportParams;
    [screenName.INVESTOR_LIST]: InvestorPickerParams;
    [screenName.INVESTOR_APPLY_LIST]: SignUpPickerParams;
    [screenName.TRACKING_LIST]: {};
    [screenName.TRACKING_ADD]: TrackingAddParams;
    [screenName.CALENDAR_LIST]: CalendarListParams;
    [screenName.CALENDAR_ADD]: CalendarAddParams;
    [screenName.CALENDAR_DETAIL]: CalendarDetailParams;
    [screenName.CALENDAR_SELECT]: CalendarSelectParams;
  }
}

/** A record as the customer's page passes it to the form. */
const knownCustomer: Customer = {
  id: 1001,
  name: "王建国",
  mobile: "13800201001",
  authStatus: 2,
  documentNoType: 1,
  documentNo: "31010119700307001X",
  source: 6,
  sourceStr: "自有资源",
  province: "310000",
  city: "310100",
  areaStr: "上海市 市辖区",
  birthday: new Date(1970, 2, 7).getTime(),
  investAmount: 800,
  appMemo: "每季度末一起看一次持仓，喜欢书面材料。",
};

const customerPage = (id: number): CustomerDetailParams => ({ title: "客户信息", investor: { id } });

export const screens = defineScreens<"customers">({
  [screenName.INVESTOR_INVESTOR]: { component: Customers, example: {} },
  [screenName.INVESTOR_DETAIL]: {
    component: CustomerDetail,
    example: customerPage(1001),
    examples: { nameless: customerPage(1002), idle: customerPage(1007), longTexts: customerPage(1008), latinName: customerPage(1009) },
  },
  [screenName.INVESTOR_INVEST_LIST]: {
    component: Investments,
    example: { investor: { id: 1001 } },
    examples: { none: { investor: { id: 1007 } } },
  },
  [screenName.INVESTOR_EVALUATION]: { component: RiskEvaluation, example: { customerId: 500001 } },
  [screenName.INVESTOR_ADD]: { component: CustomerAdd, example: {}, examples: { clue: { clueInfo: { wechatInfoId: "900002" } } } },
  [screenName.INVESTOR_CHANNEL_LIST]: { component: CustomerSources, example: { doSetChannel: () => {} } },
  [screenName.INVESTOR_EDIT]: {
    component: CustomerEdit,
    example: { investor: knownCustomer },
    examples: {
      passport: { investor: { ...knownCustomer, authStatus: 0, documentNoType: 2, documentNoTypeStr: "护照", documentNo: "E00000019" } },
    },
  },
  [screenName.INVESTOR_BATCH]: { component: ContactsImport, example: { type: "Batch" } },
  [screenName.INVESTOR_ACTIVITY_LIST]: { component: ActivitySignUps, example: { customerId: 1001, investorId: 500001 } },
  [screenName.INVESTOR_BUSINESS_LIST]: { component: AffairsOrders, example: { customerId: 1001 } },
  [screenName.INVESTOR_INSURANCE_LIST]: {
    component: Policies,
    example: { adviserId: 1001 },
    examples: { none: { adviserId: 1007 } },
  },
  [screenName.INVESTOR_BANK_LIST]: {
    component: BankCards,
    example: { param: { value: 1001, name: "王建国" } },
    examples: { none: { param: { value: 1003 } } },
  },
  [screenName.INVESTOR_BANK_ADD]: {
    component: BankCardEdit,
    example: { customerId: 1001, name: "王建国" },
    examples: { modify: { editType: "modify", customerId: 1001, id: 90003 } },
  },
  [screenName.INVESTOR_ATTACHMENT_CATEGORY_LIST]: { component: AttachmentClasses, example: { id: 1001 } },
  [screenName.TRACKING_LIST]: { component: TrackingList, example: {} },
  [screenName.TRACKING_ADD]: {
    component: TrackingAdd,
    example: { customerId: 1001, customerName: "王建国" },
    examples: { anyone: {} },
  },
  [screenName.CALENDAR_LIST]: { component: CalendarList, example: {} },
  [screenName.CALENDAR_ADD]: {
    component: CalendarAdd,
    example: {},
    examples: {
      update: {
        type: "update",
        data: {
          form: { id: 70001, reminderType: 1, customerId: 1001, reminderDate: "2026-03-08 09:30:00", memo: "与王建国电话沟通季度持仓" },
          customerName: "王建国",
          reminderTypeName: "日常沟通",
        },
      },
    },
  },
  [screenName.CALENDAR_DETAIL]: { component: CalendarDetail, example: { id: 70001 } },
  [screenName.CALENDAR_SELECT]: {
    component: CalendarSelect,
    example: { api: false, data: [{ name: "日常沟通", value: "1" }] },
    examples: { none: { api: false, data: [], empty: { title: "暂无分类" } } },
  },
  [screenName.INVESTOR_LIST]: {
    component: CustomerPicker,
    example: { id: 1001 },
    examples: {
      reservation: {
        api: api.getMyIdentifiedInvestor,
        formatData: false,
        verifyRisk: true,
        productDetail: { riskEvaluation: 1, riskValue: 16 },
      },
      plan: { api: api.searchInvested, isMultiSelect: true, assetsTemplateId: 110001 },
    },
  },
  [screenName.INVESTOR_APPLY_LIST]: { component: SignUpPicker, example: { activityId: "HD140001" } },
});
