/*
 * Ties the screen names of the customers section to the components that show them and to the types
 * of the parameters those components take. The parameter types are merged into the app-wide
 * `ScreenParams`, and the components go to `defineScreens` under the key "customers". Both halves
 * list the same names, so a screen that is added, renamed or dropped has to change in both. A name
 * doesn't always resemble its component: `INVESTOR_LIST` shows `CustomerPicker`, while
 * `INVESTOR_INVESTOR` shows `Customers`.
 */
import { screenName } from "@/common/screenName";
import type { TabProps } from "@/common/tabModel";
import { defineScreens } from "@/navigation/defineScreens";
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

/**
 * Module augmentation: these entries are merged into the interface of that module for the type
 * checker and leave nothing behind at run time. The members of `screenName` need literal types for
 * this, because an interface can't have a computed key of type `string`. Declaring one of these
 * names elsewhere with a different type is a compile error.
 */
declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    /**
     * `Partial` makes the tab's props optional, so this screen can also be opened with an empty
     * object.
     */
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
    /**
     * The screen declares no parameters, which is why `TrackingList` is imported without a params
     * type.
     */
    [screenName.TRACKING_LIST]: {};
    [screenName.TRACKING_ADD]: TrackingAddParams;
    [screenName.CALENDAR_LIST]: CalendarListParams;
    [screenName.CALENDAR_ADD]: CalendarAddParams;
    [screenName.CALENDAR_DETAIL]: CalendarDetailParams;
    [screenName.CALENDAR_SELECT]: CalendarSelectParams;
  }
}

/**
 * The component classes or functions themselves are passed, so nothing is rendered here. The
 * imports above are static, however: loading this module loads the module of each screen too. The
 * order of the entries doesn't affect which component belongs to a name.
 */
export const screens = defineScreens<"customers">({
  [screenName.INVESTOR_INVESTOR]: Customers,
  [screenName.INVESTOR_DETAIL]: CustomerDetail,
  [screenName.INVESTOR_INVEST_LIST]: Investments,
  [screenName.INVESTOR_EVALUATION]: RiskEvaluation,
  [screenName.INVESTOR_ADD]: CustomerAdd,
  [screenName.INVESTOR_CHANNEL_LIST]: CustomerSources,
  [screenName.INVESTOR_EDIT]: CustomerEdit,
  [screenName.INVESTOR_BATCH]: ContactsImport,
  [screenName.INVESTOR_ACTIVITY_LIST]: ActivitySignUps,
  [screenName.INVESTOR_BUSINESS_LIST]: AffairsOrders,
  [screenName.INVESTOR_INSURANCE_LIST]: Policies,
  [screenName.INVESTOR_BANK_LIST]: BankCards,
  [screenName.INVESTOR_BANK_ADD]: BankCardEdit,
  [screenName.INVESTOR_ATTACHMENT_CATEGORY_LIST]: AttachmentClasses,
  [screenName.TRACKING_LIST]: TrackingList,
  [screenName.TRACKING_ADD]: TrackingAdd,
  [screenName.CALENDAR_LIST]: CalendarList,
  [screenName.CALENDAR_ADD]: CalendarAdd,
  [screenName.CALENDAR_DETAIL]: CalendarDetail,
  [screenName.CALENDAR_SELECT]: CalendarSelect,
  [screenName.INVESTOR_LIST]: CustomerPicker,
  [screenName.INVESTOR_APPLY_LIST]: SignUpPicker,
});
