/*
 * Registers the studio's screens twice: once for the type checker and once for running code. The
 * `ScreenParams` block ties each name to the parameters its screen takes, and `screens` ties the
 * same names to the components, with the screens of `planScreens` added at the end. A screen added
 * here therefore needs an entry in both places, plus a name in `screenName`. The imports are
 * static, so loading this module also loads the module of each component listed.
 */
import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { DisclosureDetail, type DisclosureDetailParams } from "./disclosures/DisclosureDetail/DisclosureDetail";
import { DisclosureProduct, type DisclosureProductParams } from "./disclosures/DisclosureProduct/DisclosureProduct";
import { Disclosures } from "./disclosures/Disclosures/Disclosures";
import { AttachmentAdd, type AttachmentAddParams } from "./files/AttachmentAdd/AttachmentAdd";
import { AttachmentBatches, type AttachmentBatchesParams } from "./files/AttachmentBatches/AttachmentBatches";
import { AttachmentPlayer, type AttachmentPlayerParams } from "./files/AttachmentPlayer/AttachmentPlayer";
import { OrderPage, type OrderPageParams } from "./insurance/OrderPage/OrderPage";
import { PolicyQuery, type PolicyQueryParams } from "./insurance/PolicyQuery/PolicyQuery";
import { UnderwritingFiles, type UnderwritingFilesParams } from "./insurance/UnderwritingFiles/UnderwritingFiles";
import { Notices } from "./Notices/Notices";
import { planScreens } from "./plans/screens";
import { AppointList, type AppointListParams } from "./reservations/AppointList/AppointList";
import { Rejection, type RejectionParams } from "./reservations/Rejection/Rejection";
import { RemarkChange, type RemarkChangeParams } from "./reservations/RemarkChange/RemarkChange";
import { SignRecord } from "./signRecords/SignRecord/SignRecord";
import { SignRecordAffairs } from "./signRecords/SignRecordAffairs/SignRecordAffairs";
import { SignRecordBank } from "./signRecords/SignRecordBank/SignRecordBank";
import { SignRecordInvestments } from "./signRecords/SignRecordInvestments/SignRecordInvestments";
import { Support } from "./support/Support/Support";
import { SupportAnswer, type SupportAnswerParams } from "./support/SupportAnswer/SupportAnswer";
import { SupportQuestions } from "./support/SupportQuestions/SupportQuestions";

/**
 * Since this file has imports, the block extends the existing `ScreenParams` instead of declaring
 * a new module, and it leaves no trace at run time. Other files can extend the interface in the
 * same way, but if two of them give one name different types, the compiler reports an error.
 */
declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    /**
     * TypeScript accepts a computed key in an interface only if its type is a literal or a unique
     * symbol, so `screenName` must keep its literal types.
     */
    [screenName.STUDIO_APPOINT]: AppointListParams;
    /**
     * The parameters may hold the function `onRejected`, so they can't be turned into JSON or a
     * URL without losing it.
     */
    [screenName.STUDIO_APPOINT_REJECT]: RejectionParams;
    [screenName.STUDIO_APPOINT_BUSINESS_MODIFY]: RemarkChangeParams;
    [screenName.STUDIO_APPOINT_ATTACHMENT]: AttachmentBatchesParams;
    [screenName.STUDIO_APPOINT_ATTACHMENT_ADD]: AttachmentAddParams;
    [screenName.STUDIO_APPOINT_ATTACHMENT_AV]: AttachmentPlayerParams;
    [screenName.STUDIO_APPOINT_INSURANCE_IMPROVE_INFO]: OrderPageParams;
    [screenName.STUDIO_APPOINT_INSURANCE_UPLOAD]: UnderwritingFilesParams;
    [screenName.STUDIO_POLICY_QUERY]: PolicyQueryParams;
    /**
     * `{}` declares no parameters of its own; `SignRecord`, for example, opens the next three
     * screens by name alone.
     */
    [screenName.SIGN_RECORD]: {};
    [screenName.SIGN_RECORD_INVESTMENT]: {};
    [screenName.SIGN_RECORD_AFFAIR]: {};
    [screenName.SIGN_RECORD_BANK]: {};
    [screenName.STUDIO_DISCLOSURE_LIST]: {};
    [screenName.STUDIO_DISCLOSURE_SUB_LIST]: DisclosureProductParams;
    [screenName.STUDIO_DISCLOSURE_DETAIL]: DisclosureDetailParams;
    [screenName.STUDIO_NOTICE_LIST]: {};
    [screenName.STUDIO_SUPPORT]: {};
    [screenName.STUDIO_SUPPORT_QUESTION_LIST]: {};
    [screenName.STUDIO_SUPPORT_QUESTION_DETAIL]: SupportAnswerParams;
  }
}

/**
 * `planScreens` is spread last, so a name in it that is also listed above would replace the entry
 * here.
 */
export const screens = defineScreens<"studio">({
  [screenName.STUDIO_APPOINT]: AppointList,
  [screenName.STUDIO_APPOINT_REJECT]: Rejection,
  [screenName.STUDIO_APPOINT_BUSINESS_MODIFY]: RemarkChange,
  [screenName.STUDIO_APPOINT_ATTACHMENT]: AttachmentBatches,
  [screenName.STUDIO_APPOINT_ATTACHMENT_ADD]: AttachmentAdd,
  [screenName.STUDIO_APPOINT_ATTACHMENT_AV]: AttachmentPlayer,
  [screenName.STUDIO_APPOINT_INSURANCE_IMPROVE_INFO]: OrderPage,
  [screenName.STUDIO_APPOINT_INSURANCE_UPLOAD]: UnderwritingFiles,
  [screenName.STUDIO_POLICY_QUERY]: PolicyQuery,
  [screenName.SIGN_RECORD]: SignRecord,
  [screenName.SIGN_RECORD_INVESTMENT]: SignRecordInvestments,
  [screenName.SIGN_RECORD_AFFAIR]: SignRecordAffairs,
  [screenName.SIGN_RECORD_BANK]: SignRecordBank,
  [screenName.STUDIO_DISCLOSURE_LIST]: Disclosures,
  [screenName.STUDIO_DISCLOSURE_SUB_LIST]: DisclosureProduct,
  [screenName.STUDIO_DISCLOSURE_DETAIL]: DisclosureDetail,
  [screenName.STUDIO_NOTICE_LIST]: Notices,
  [screenName.STUDIO_SUPPORT]: Support,
  [screenName.STUDIO_SUPPORT_QUESTION_LIST]: SupportQuestions,
  [screenName.STUDIO_SUPPORT_QUESTION_DETAIL]: SupportAnswer,
  ...planScreens,
});
