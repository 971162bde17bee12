// @vitest-environment node
import { beforeAll, beforeEach, expect, it, vi } from "vitest";
import { enumType } from "@/common/enumType";
import { catalogue } from "@/net/catalogue";
import { answers } from "./answers";
import type { Answers } from "./answers/answersFor";
import { ownCustomer } from "./answers/customers/ownCustomer";
import { dateTimeText, dayOf, monthOf } from "./dates";
import { Refusal } from "./platform/Refusal";
import { requestBy } from "./platform/requestBy";
import { RequestContext } from "./platform/RequestContext";
import type { CallName } from "./platform/routes";
import type { State } from "./seed";
import { DAY } from "./seed/calendar";
import { example, firstId } from "./seed/examples";

type Catalogue = typeof catalogue;
type SavingCall = { [Name in CallName]: Catalogue[Name] extends { changes: readonly unknown[] } ? Name : never }[CallName];

/** The parameters of a call, as the platform receives them. */
type Sent<Name extends CallName> = Parameters<NonNullable<Answers<Catalogue>[Name]>>[0];

const now = new Date("2026-03-18T12:00:00+08:00").getTime();
const yesterday = dayOf(now - DAY);
const lastMonth = monthOf(now - 31 * DAY);

const { adviser, customer, idleCustomer, visitor, investmentProduct, layoutProduct } = example;
const entId = firstId.enterprise;
const userId = adviser.id;
const department = example.department.code;
const bankCardId = firstId.bankCard + 2;
const shortVideoId = firstId.shortVideo + 1;
/** The id of the latest morning paper. */
const headlineId = firstId.headline + 6;
const signUps = { acNo: example.activityNo, innerAdvisorId: userId };
const wechatInfoId = String(visitor.wechatId);
const article = { realm: "ARTICLE", entityId: example.article.id };
const group = { groupId: example.ownGroup.sender, userId };

/** Queries for the records that advisers change, as open screens send them. Chats are missing, because their changes arrive by push. */
const queries: { [Name in Exclude<CallName, SavingCall>]?: Sent<Name>[] } = {
  getMyInfo: [{}],
  getMyTeam: [{ code: department }],
  getMyTeamTargetComplete: [{ value: department }],
  getMyTeamList: [{ deptCode: department }],
  searchTeamMember: [{ deptCode: department, name: "林" }],
  getMyTeamDetail: [{ id: userId }],
  getMyTeamDetailBusiness: [{ id: userId }],
  getPerformanceList: [{ statisticsMonth: lastMonth }],
  getCommissionDetailList: [{ statisticsMonth: lastMonth, paid: 2 }],
  getRankList: [{ day: yesterday }],
  getMessageSetting: [{}],

  getAllCustomer: [{}],
  getIncastCustomer: [{}],
  getOnceCustomer: [{}],
  searchMarketClue: [{}],
  listInvestor: [{}],
  getMyIdentifiedInvestor: [{}],
  searchInvested: [{}],
  searchAll: [{ queryString: "王" }],
  searchSingle: [{ queryString: "王", type: 5 }],
  getCustomerInfo: [{ value: customer.id }, { value: idleCustomer.id }],
  getReservationSummary: [{ customerId: customer.id }],
  getAdvisorHoldAndEndNum: [{}],
  getInvestRecord: [{ customerId: customer.id, isOver: 0 }],
  getComRecord: [{ value: customer.id }, { value: idleCustomer.id }],
  getCommunicationList: [{}],
  getAdvisorBankCardList: [{ customerId: customer.id }],
  selectById: [{ id: bankCardId }],
  getBankSignRecord: [{}],
  getCustomerClassifyAttachment: [{ value: customer.id }],
  getCustomerAttachmentByClassify: [{ objId: customer.id, classify: 1 }],
  getReserveAttachment: [{ value: example.reservation.kroId }],
  getReservationAssets: [{ value: customer.investorId }],
  signupRecordMy: [{ customerId: idleCustomer.id }],
  signupRecordMyCount: [{ customerId: idleCustomer.id }],

  getMyReservation: [{}],
  mySignReservation: [{ isOver: 0 }],
  insReservationInfo: [{ reservationId: example.underwrittenInsurance.id }],
  getQuota: [{ value: 20201 }],
  getProductPage: [{ id: 20201 }],
  getRecommendProduct: [{}],
  getNewProductList: [{ categoryId: 5005, templateId: layoutProduct.templateId, spQueryFieldDtos: [] }],
  getAppProductDetailTogether: [{ no: layoutProduct.no }],
  getServiceModule: [{ no: layoutProduct.no, moduleTypeId: 1, templateId: layoutProduct.templateId }],
  relatedProductList: [{ searchList: [{ firstProperty: 4, prdId: 50001 }] }],
  index: [{}],

  getCalendarMyReminder: [{ value: `${lastMonth}-01`, num: 1000 }],
  getCalendarDetail: [{ value: firstId.calendarEntry }],
  getMessageList: [{}],
  listLatestMessage: [{}],
  getMessageDetailList: [{ reminderType: 1 }, { reminderType: enumType.MessageType.RESERVATION_REMIND }],

  activitySignUpInfo: [{ id: example.pendingSignUp.id }],
  activitySignUpRecord: [signUps],
  signupRecordCustomerNew: [signUps],
  signupRecordCustomerOld: [signUps],
  getAssetsList: [{ value: userId }],
  getAssetsDetail: [{ value: example.ownPlan.id }],
  getCourseDetail: [{ value: example.videoCourse.id }],
  getSchoolList: [{}],
  selectPlayRecord: [{}],
  investorEducationIndex: [{}],
  investorEducationList: [{}],
  investorEducationDetail: [{ id: example.educationVideo.id }],
  investorEducationDetailFromCenter: [{ courseId: firstId.platformCourse + 1 }],
  investorEducationRecord: [{ entCourseId: example.educationVideo.id }],
  getShortVideoDetail: [{ id: shortVideoId }],

  getLatestHeadline: [{}],
  getHeadline: [{ headlineId }],
  getMarketingList: [{}],
  getOwnerEntryStatus: [{ position: "LEADS", ...article }],
  getOwnerConfig: [{ action: "SHARED", ...article }],
  listMomentsHistoryArticle: [{}],
  getOwnerContent: [{ ownerContentId: firstId.ownerContent }],
  listWechatArticle: [{}],
  getInvestorTagList: [{ wechatInfoId }],
  getInvestorTagCategoryList: [{ wechatInfoId }],
  getInvestorDetailPath: [{ wechatInfoId }],
  getNewAddPath: [{ wechatInfoId: String(example.relayedVisitor.wechatId) }],
  getTrackingList: [{ investorId: visitor.wechatId }],
  getRelatedMarketClueList: [{}],
  getMarketClueList: [{ registerId: idleCustomer.id }],
  chatgroupInfo: [{ ...group, entId }],
  chatgroupMember: [group],
  getWechat: [{ userId }],
};

const newCustomer = { name: "王新", mobile: "13700137000" };
const talk = { customerId: customer.id, communicationContent: "下周三到访", communicationTime: now, remindTime: now };
const bankCard = {
  refObj: customer.id,
  accountName: customer.name,
  idCard: "31010119700307001X",
  cardNum: "6200000000000010054",
  bankName: "天维银行",
};
const reminder = { reminderType: 1, customerId: customer.id, reminderDate: now - 2 * DAY, memo: "回电" };
const plan = {
  name: "现金为主",
  introduction: "",
  totalAmount: 1000,
  assetsCategory: [{ id: 0, categoryId: -1, categoryName: "现金", ratio: 100, assetsProduct: [] }],
};
const sentPlan = { faId: userId, investors: [customer.investorId], assetsTemplateId: example.basePlan.id };
const reservation = { productId: 20201, customerId: customer.id, reservationAmount: 8000, reservationDate: "2026-04-15" };
const untreatedInsurance = firstId.insuranceReservation + 7;
const affairs = { no: example.newAffairsOrder.no, entId, userId };
const favour = { entId, faId: userId, entCourseId: example.educationVideo.id };
const givenFavour = { ...favour, entCourseId: example.educationTopic.id };
const policyFile = {
  resourceId: `BD${example.underwrittenInsurance.id}`,
  fileAttribute: "cards",
  fileName: "正面.jpg",
  fileAddress: "http://localhost:2/oss/front",
};
const entryIn = (position: string) => ({ position, entity: { realm: "PRODUCT", entityId: investmentProduct.id } });
const entries = (position: string) => ({ entry: [entryIn(position)] });

/** Example arguments for each call that saves. */
const saves: { [Name in SavingCall]: Sent<Name>[] } = {
  // Not tested here: these calls are sent before the approval, or need a code by SMS.
  register: [],
  findPassword: [],
  idAuth: [],
  changeMobile: [],
  changePassword: [{ password: "0".repeat(32), oldPassword: "e99a18c428cb38d5f260853678922e03" }],
  updateEmail: [{ value: "new@tavix.example" }],
  uploadHeadPortrait: [{}],

  activityApply: [{ acNo: example.activityNo, customerId: idleCustomer.id }],
  activitySignUpInfoUpdate: [{ id: example.pendingSignUp.id, remarkName: "陈先生" }],
  updateMyCard: [{ email: "new@tavix.example", positionDesc: "总监" }],
  updateCardStyle: [{ style: 2 }],
  passportUpdatePosterSet: [{ posterSet: 3 }],

  addAssets: [plan],
  updateAssets: [{ ...plan, id: example.ownPlan.id }],
  deleteAssetsDetail: [{ value: example.ownPlan.id }],
  sendAssets: [sentPlan],

  uploadAttachment: [{ customerId: customer.id, classify: 1 }],
  deleteAttachment: [{ value: firstId.attachment }],
  addReserveAttachment: [{ objId: example.reservation.kroId }],
  deleteReserveAttachment: [{ value: firstId.attachment + 3 }],
  addBankCard: [bankCard],
  updateBankCard: [{ ...bankCard, id: bankCardId }],
  deleteBankCard: [{ id: bankCardId }],

  addCalendar: [reminder],
  updateCalendar: [{ ...reminder, id: firstId.calendarEntry }],
  deleteCalendarTips: [{ value: [firstId.calendarEntry] }],
  addMarketingActivity: [{ value: example.activityNo }, { value: example.pastActivityNo }],

  fabulous: [{ value: example.videoCourse.id }],
  deletePlayRecord: [{ toDeleteIds: [firstId.playRecord] }],
  addCommunicationV2: [talk],
  deleteComRecord: [{ value: firstId.communication }],

  addConsumerRequest: [newCustomer],
  updateCustomer: [
    { id: example.pendingSignUp.customerId, name: "王新" },
    // This customer has deposits with the bank.
    { id: firstId.customer + 10, name: "王新" },
  ],
  deleteConsumer: [{ value: example.cautiousCustomer.id }],
  customerImport: [{ customers: [newCustomer] }],
  mergeMarketingClue: [{ wechatInfoIdList: [wechatInfoId], customerId: idleCustomer.id, transformType: 1 }],

  investorEducationFavor: [favour],
  investorEducationCancelFavor: [givenFavour],
  investorEducationTopicFavor: [favour],
  investorEducationTopicCancelFavor: [givenFavour],
  courseAddProduct: [{ entCourseId: shortVideoId, firstProperty: 1, productNo: investmentProduct.id }],
  setRankPraise: [{ day: yesterday, receiverId: example.colleague.id }],

  transformModuleHideState: [{ headlineId, realm: "CARD", hide: true }],
  replaceFinance: [{ itemId: `${headlineId}-TI2`, uriId: `${headlineId}-U2` }],
  saveFinanceComment: [{ itemId: `${headlineId}-TF1`, comment: "稳中求进" }],
  setWechat: [{ userId, wechat: "linxiaofeng" }],
  addChatGroup: [{ userId, identifier: example.colleaguesChat.sender, user: [{ userId: 106, entId }] }],
  chatgroupDelete: [group],
  updateChatGroup: [{ ...group, name: "沙龙" }],
  inviteChatGroup: [{ ...group, user: [{ userId: firstId.expert + 1, entId }] }],
  report: [{ content: "对方发送广告信息" }],

  insReservationHandle: [
    { reservationId: untreatedInsurance, state: true },
    { reservationId: untreatedInsurance, state: false },
  ],
  insReservationDelete: [{ reservationId: firstId.insuranceReservation + 902 }],
  insUploadInfo: [{ fileAddressVOs: [policyFile] }],
  saveMessageSetting: [{ value: { sound: 0 } }],
  saveOwnerContent: [{ uri: { input: "https://mp.weixin.qq.com/s/deposit-rates", output: "/oss/page" }, title: "存款利率" }],
  deleteMomentsHistoryArticle: [{ ownerContentId: firstId.ownerContent }],

  postOwnerConfig: [{ hide: true, "respondent.realm": "ARTICLE", "respondent.entityId": example.article.id }],
  saveOwnerEntry: [{ position: "LEADS", entity: article }],
  saveOwnerEntryBatch: [entries("LEADS")],
  saveOwnerEntryBatchINS: [entries("ARTICLE_INS")],
  saveOwnerEntryBatchContent: [entries("OWNER_CONTENT")],
  setOwnerEntryBatchArticle: [{ entry: [{ ...entryIn("ARTICLE"), positionEntity: article }], positionEntity: article }],
  marketingPageAddService: [{ ...entries("LEADS"), realm: "PRODUCT" }],
  publishOwnerEntry: [{ position: "LEADS", ...article, publish: false }],
  archiveMarketingProduct: [{ ownerEntryId: firstId.ownerEntry + 2 }],

  addReservation: [
    reservation,
    { ...reservation, customerId: example.boldCustomer.id, productId: undefined, productNo: layoutProduct.no, reservationAmount: 1000 },
  ],
  updateBespeak: [{ ...reservation, id: example.newReservation.kroId }],
  acceptBespeak: [{ value: example.newReservation.kroId }],
  rejectReasonReservation: [{ id: example.newReservation.kroId, rejectReason: "客户改主意了" }],
  deleteReservation: [{ value: firstId.classicReservation + 6 }],
  acceptBusinessAppoint: [affairs],
  refuseBusinessAppoint: [{ ...affairs, rejectReason: "客户改主意了" }],
  deleteBusinessAppoint: [{ ...affairs, no: "YY600904" }],
  modifyBusinessAppoint: [{ ...affairs, comments: "请先电话联系" }],

  investorTagBind: [{ wechatInfoId, tagId: firstId.visitorTag + 1 }],
  investorTagUnbind: [{ wechatInfoId, tagId: firstId.visitorTag }],
  addClueInvestorTracking: [{ timeNotified: dateTimeText(now), tracking: { investorId: visitor.wechatId, description: "想了解存款" } }],
};

let request: RequestContext;
let seeded: State;
let before: (string | undefined)[];

beforeAll(async () => {
  vi.useFakeTimers({ toFake: ["Date"], now });
  const { platform, origins, session } = requestBy();
  const picture = new File(["picture"], "picture.png", { type: "image/png" });
  request = new RequestContext(platform, origins, { session, sent: {}, files: [picture], page: { number: 1, size: 1000 } });
  await send("setWechat", { userId, wechat: "tavix" });
  await send("investorEducationFavor", givenFavour);
  // Verified customers can't be renamed.
  for (const { id } of saves.updateCustomer) ownCustomer(request.state, adviser.id, id).authStatus = enumType.customerAuthStatus.NONE;
  seeded = structuredClone(request.state);
  before = await answerAll();
});

beforeEach(() => void vi.useFakeTimers({ toFake: ["Date"], now }));

const send = async (name: CallName, sent: object) => answers[name]!({ ...sent }, request);

const queryCases = Object.entries(queries).flatMap(([name, records]) => records.map((sent) => [name as CallName, sent] as const));

/** Returns the reply to each query, or undefined if it is refused. */
const answerAll = () =>
  Promise.all(
    queryCases.map(async ([name, sent]) => {
      try {
        return JSON.stringify(await send(name, sent));
      } catch (error) {
        if (error instanceof Refusal) return undefined;
        throw error;
      }
    }),
  );

it("has a reply to each example", () => {
  expect(queryCases.filter((_, index) => before[index] === undefined)).toEqual([]);
});

/**
 * Returns the queries whose reply has changed. Queries that are now refused don't count, because their record was deleted
 * and its screen closes.
 */
async function changedBy(save: SavingCall, sent: object): Promise<CallName[]> {
  Object.assign(request.state, structuredClone(seeded));
  await send(save, sent);
  const after = await answerAll();
  return queryCases.flatMap(([name], index) => (after[index] === undefined || after[index] === before[index] ? [] : [name]));
}

it.each(Object.keys(saves) as SavingCall[])("%s declares all calls whose data it changes", async (save) => {
  const named = new Set<string>(catalogue[save].changes);
  for (const sent of saves[save]) {
    const changed = await changedBy(save, sent);
    expect(changed.filter((name) => !named.has(name))).toEqual([]);
  }
});
