import { env } from "@/common/env";
import { screenName } from "@/common/screenName";
import { defineScreens } from "@/navigation/defineScreens";
import { api } from "@/net/api";
import type { ProductDisclosure } from "@/net/records/ProductDisclosure";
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

declare module "@/navigation/ScreenParams" {
  interface ScreenParams {
    [screenName.STUDIO_APPOINT]: AppointListParams;
    [screenName.STUDIO_APPOINT_REJECT]: RejectionParams;
    [screenName.STUDIO_APPOINT_BUSINESS_MODIFY]: RemarkChangeParams;
    [screenName.STUDIO_APPOINT_ATTACHMENT]: AttachmentBatchesParams;
    [screenName.STUDIO_APPOINT_ATTACHMENT_ADD]: AttachmentAddParams;
    [screenName.STUDIO_APPOINT_ATTACHMENT_AV]: AttachmentPlayerParams;
    [screenName.STUDIO_APPOINT_INSURANCE_IMPROVE_INFO]: OrderPageParams;
    [screenName.STUDIO_APPOINT_INSURANCE_UPLOAD]: UnderwritingFilesParams;
    [screenName.STUDIO_POLICY_QUERY]: PolicyQueryParams;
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

const media = `${env.kro.baseH5}/media`;
const picked = (name: string) => ({ name: `${name}.jpg`, uri: `${env.kro.baseH5}/pictures/cover/${name}.svg` });

const disclosure: ProductDisclosure = {
  productId: 20001,
  productName: "稳盈季季鑫一号",
  firstProperty: 1,
  disclosures: [
    { id: 220001, firstProperty: 1, introduction: "本季度资产运行平稳，已按合同约定完成收益分配。", createTime: "2026-03-08 16:00:00" },
    { id: 220002, firstProperty: 1, introduction: "托管银行完成例行复核，净值计算无差异。", createTime: "2025-12-08 16:00:00" },
  ],
};

/** An order in the sandbox that hasn't been accepted yet. */
const affairsOrder = {
  no: "YY600009",
  category: 2,
  customerInfo: { id: 1001, name: "王建国", mobile: "13800201001" },
  productInfo: { name: "新加坡家族办公室设立", price: "11万元" },
};

export const screens = defineScreens<"studio">({
  [screenName.STUDIO_APPOINT]: {
    component: AppointList,
    example: {},
    examples: {
      signed: { appointStatus: 3 },
      refused: { appointStatus: -1 },
      month: { api: api.getMyReservation, param: { isAll: 0, status: 3 }, showMiniBar: false, showAttachment: false, month: true },
      disclosed: { api: api.myIfaReservationDetail, param: { value: 102 }, showMiniBar: false, isDisclosure: true, isInvatations: true },
    },
  },
  [screenName.STUDIO_APPOINT_REJECT]: {
    component: Rejection,
    example: { data: { no: "YY600002", category: 1, otherInfo: { kroId: 650002 } } },
  },
  [screenName.STUDIO_APPOINT_BUSINESS_MODIFY]: { component: RemarkChange, example: { appoint: affairsOrder }, examples: { empty: {} } },
  [screenName.STUDIO_APPOINT_ATTACHMENT]: {
    component: AttachmentBatches,
    example: { api: api.getReserveAttachment, param: { value: 650001 }, isFromAppoint: true },
    examples: {
      customer: { api: api.getCustomerAttachmentByClassify, param: { objId: 1001, classify: 3 }, title: "合同文件" },
      none: { api: api.getCustomerAttachmentByClassify, param: { objId: 1001, classify: 2 }, title: "资产证明" },
    },
  },
  [screenName.STUDIO_APPOINT_ATTACHMENT_ADD]: {
    component: AttachmentAdd,
    example: { isFromAppoint: true, valueId: 650001, photos: [picked("身份证正面"), picked("身份证反面")] },
    examples: { none: { valueId: 1001, classify: 1, photos: [] } },
  },
  [screenName.STUDIO_APPOINT_ATTACHMENT_AV]: {
    component: AttachmentPlayer,
    example: { mediaType: "VIDEO", url: `${media}/market-review.mp4` },
    examples: { audio: { mediaType: "AUDIO", url: `${media}/morning-broadcast.mp3` } },
  },
  [screenName.STUDIO_APPOINT_INSURANCE_IMPROVE_INFO]: { component: OrderPage, example: { reservationId: 680901 } },
  [screenName.STUDIO_APPOINT_INSURANCE_UPLOAD]: { component: UnderwritingFiles, example: { reservationId: 680902 } },
  [screenName.STUDIO_POLICY_QUERY]: { component: PolicyQuery, example: {} },
  [screenName.SIGN_RECORD]: { component: SignRecord, example: {} },
  [screenName.SIGN_RECORD_INVESTMENT]: { component: SignRecordInvestments, example: {} },
  [screenName.SIGN_RECORD_AFFAIR]: { component: SignRecordAffairs, example: {} },
  [screenName.SIGN_RECORD_BANK]: { component: SignRecordBank, example: {} },
  [screenName.STUDIO_DISCLOSURE_LIST]: { component: Disclosures, example: {} },
  [screenName.STUDIO_DISCLOSURE_SUB_LIST]: { component: DisclosureProduct, example: { disclosure } },
  [screenName.STUDIO_DISCLOSURE_DETAIL]: {
    component: DisclosureDetail,
    example: { disclosureId: 220001, firstProperty: 1 },
    examples: { withoutFiles: { disclosureId: 220002, firstProperty: 1 } },
  },
  [screenName.STUDIO_NOTICE_LIST]: { component: Notices, example: {} },
  [screenName.STUDIO_SUPPORT]: { component: Support, example: {} },
  [screenName.STUDIO_SUPPORT_QUESTION_LIST]: { component: SupportQuestions, example: {} },
  [screenName.STUDIO_SUPPORT_QUESTION_DETAIL]: {
    component: SupportAnswer,
    example: { answer: "<p>请在<strong>一个工作日</strong>内受理。</p><ol><li>核对客户与金额</li><li>点击“受理”</li></ol>" },
  },
  ...planScreens,
});
