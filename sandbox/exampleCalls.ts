import { enumType } from "@/common/enumType";
import type { catalogue } from "@/net/catalogue";
import type { Answers } from "./answers/answersFor";
import { dateTimeText, dayOf, monthOf } from "./dates";
import type { CallName } from "./platform/routes";
import { DAY } from "./seed/calendar";
import { example, firstId } from "./seed/examples";

type Catalogue = typeof catalogue;

/** The calls that are declared with `changes(…)` or `saves(…)`. */
export type ChangingCallName = { [Name in CallName]: Catalogue[Name] extends { changes: readonly unknown[] } ? Name : never }[CallName];

/** Queries without an example, because no change of an adviser's records can change their replies. */
type UnaffectedQuery =
  // Sign-in and codes.
  | "login"
  | "authCodeLogin"
  | "logout"
  | "getGraphicCode"
  | "captchaByUuid"
  | "sendCheckCode"
  | "checkAuthCode"
  | "getAgreementDetail"
  // Settings, texts and layouts of the enterprise.
  | "checkVersion"
  | "getConfig"
  | "searchAdvistorAppConfig"
  | "passportOtherParams"
  | "isOpenIns"
  | "getMicroMarketing"
  | "getBanner"
  | "getListQuestion"
  | "getListSupport"
  | "getEnterpriseInfoByShortCode"
  | "getEnterpriseInfo"
  | "getEntSystem"
  | "empsso"
  | "getEnterpriseShortBy"
  | "getCompanyDetail"
  | "passportCardConfig"
  | "searchCardConfig"
  | "searchCardShareCopywritingConfig"
  | "getEducationShareConfig"
  | "getEntrusmentStatus"
  | "getStock"
  | "getFeedBannerList"
  | "listWechatArticleFromWechatPublic"
  | "getImConfig"
  | "insSupportFerno"
  | "isAreaOpenIns"
  | "weChatIsHaveSp"
  | "getLayoutIdByCode"
  | "getLayoutUi"
  | "getLayoutConfig"
  | "getServiceDetailModuleObj"
  | "productReservationConfig"
  | "riskValue"
  | "getCustomerChannel"
  | "getCustomerChannelList"
  | "getCurrentStatisticMonth"
  // Codes, links and files that are made for each request.
  | "getShortUrl"
  | "authAddString"
  | "getWechatWxacode"
  | "qrCodePic"
  | "pdfWaterMark"
  | "insUploadFile"
  | "getVideoCovers"
  // Chats. Their changes arrive by push.
  | "getImUserInfo"
  | "getExpertList"
  | "getConversationDetail"
  // A check before a product is opened.
  | "checkAssetsPrd"
  // Calls that the app doesn't send.
  | "checkPrd"
  | "getCustomerAttachment"
  | "getMyReminder"
  | "getMyReminderDates"
  | "getBusinessHomePageNews"
  | "getBusinessHomePageKROServiceAndActivity"
  | "getBusinessHomePageIns"
  | "getBusinessHomePageInsByIds";

/** All other queries. The last two are also changing calls, because they mark messages as read. */
type Query = Exclude<CallName, ChangingCallName | UnaffectedQuery> | "getMessageDetailList" | "getRankMessage";

/** The parameters of a call, as the platform receives them. */
type Sent<Name extends CallName> = Parameters<NonNullable<Answers<Catalogue>[Name]>>[0];

export const now = new Date("2026-03-18T12:00:00+08:00").getTime();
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
const lastWeek = { startDate: dayOf(now - 7 * DAY), endDate: dayOf(now) };
const signUps = { acNo: example.activityNo, innerAdvisorId: userId };
const wechatInfoId = String(visitor.wechatId);
const article = { realm: "ARTICLE", entityId: example.article.id };
const group = { groupId: example.ownGroup.sender, userId };

/** Queries as open screens send them. A test sends them after each changing call, to find out whose reply has changed. */
export const queries: { [Name in Query]: Sent<Name>[] } = {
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
  getTeamStatistics: [{ value: department }],
  getMyTeamDept: [{ deptCode: department }],
  getMyDeptList: [{}],
  getCommissionByAdvisor: [{}],
  getInsCommissionByAdvisor: [{}],
  getCommissionList: [{}],
  getComissionDetail: [{ id: firstId.fee }],
  getEmpDetailList: [{ statisticsMonth: lastMonth, paid: 2 }],
  getRewardDetail: [{ rewardNo: `JX${lastMonth.replace("-", "")}101` }],
  getPerformanceHistory: [{}],
  getPerformanceDetail: [{ id: firstId.reservation }],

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
  checkOnceCustomer: [{ value: customer.id }],
  getEvaluationResult: [{ value: customer.investorId }],
  queryBankName: [{ cardNum: "6200000000000010054" }],
  getAdvisorBankCardList: [{ customerId: customer.id }],
  selectById: [{ id: bankCardId }],
  getBankSignRecord: [{}],
  getCustomerClassifyAttachment: [{ value: customer.id }],
  getCustomerAttachmentByClassify: [{ objId: customer.id, classify: 1 }],
  getReserveAttachment: [{ value: example.reservation.kroId }],
  getReservationAssets: [{ value: customer.investorId }],
  getReservationAssetsDetail: [{ value: example.sentPlan.id }],
  signupRecordMy: [{ customerId: idleCustomer.id }],
  signupRecordMyCount: [{ customerId: idleCustomer.id }],

  getMyReservation: [{}],
  mySignReservation: [{ isOver: 0 }],
  insReservationInfo: [{ reservationId: example.underwrittenInsurance.id }],
  getQuota: [{ value: 20201 }],
  getProductPage: [{ id: 20201 }],
  getProductDetail: [{ value: 20201 }],
  getProductDetailByOutId: [{ outId: "kp20201" }],
  getProductList: [{ productName: "稳盈季季鑫一号" }],
  categoryList: [{}],
  getPrdCategoryList: [{ firstProperty: 1 }],
  getProductCategoryList: [{}],
  getProductCategoryWithFirstProperty: [{ firstProperty: 1 }],
  getProductListAll: [{ prdName: "稳盈" }],
  getProductListWithFirstProperty: [{ firstProperty: 1, prdName: "稳盈" }],
  getRepayType: [{ id: 20201 }],
  calcuIncome: [{ productId: 20201, signAmount: 100 }],
  calcuRepay: [{ productId: 20201, signAmount: 100, payDate: "2026-04-15" }],
  getProductAttach: [{ productId: 20001, type: "1" }],
  getProductAnnouncement: [{ value: 20001 }],
  getNetValue: [{ productId: 20101, beginDate: `${lastMonth}-01`, endDate: yesterday }],
  getHistoryNetValue: [{ value: 20101 }],
  getTailLinkDes: [{ productId: 20001, type: "1" }],
  getRecommendProduct: [{}],
  getNewProductList: [{ categoryId: 5005, templateId: layoutProduct.templateId, spQueryFieldDtos: [] }],
  getAppProductDetailTogether: [{ no: layoutProduct.no }],
  getServiceModule: [{ no: layoutProduct.no, moduleTypeId: 1, templateId: layoutProduct.templateId }],
  getAppProductDetail: [{ productNo: layoutProduct.no, templateId: layoutProduct.templateId }],
  getProductDetailByProductNo: [{ no: layoutProduct.no }],
  getProductVisibleStatus: [{ no: layoutProduct.no }],
  getProductRecommandDetail: [{ no: layoutProduct.no }],
  productDetailList: [{ value: [layoutProduct.no, 20201] }],
  queryByPage: [{ entId, userId, productSortId: 5003 }],
  queryRecommond: [{ entId, userId }],
  queryLmDetailByOutId: [{ outId: "lm30001" }],
  getBusinessProductDetail: [{ id: example.affairsProduct.id }],
  selectByProductId: [{ productId: example.affairsProduct.id }],
  getBusinessByIds: [{ entProductIds: [example.affairsProduct.id] }],
  productAvailable: [{ entId, categoryId: 5004 }],
  searchProductAvailable: [{ entId, productName: "康佑" }],
  openAvailable: [{ entId }],
  hotInsurance: [{ entId }],
  getInsProductListByIds: [{ entId, productIds: String(example.insuranceProduct.productId) }],
  getInsProductDetail: [{ entId, productId: example.insuranceProduct.productId }],
  getInsProductRate: [{ entId, productId: example.insuranceProduct.productId }],
  comparisonAvailableProducts: [{ entId, productId: example.insuranceProduct.productId }],
  relatedProductList: [{ searchList: [{ firstProperty: 4, prdId: 50001 }] }],
  index: [{}],

  getCalendarMyReminder: [{ value: `${lastMonth}-01`, num: 1000 }],
  getCalendarDetail: [{ value: firstId.calendarEntry }],
  getMessageList: [{}],
  listLatestMessage: [{}],
  getMessageDetailList: [{ reminderType: 1 }, { reminderType: enumType.MessageType.RESERVATION_REMIND }],

  getActivityList: [{}],
  getActivityTypeList: [{}],
  getActivityDetailNew: [{ no: example.activityNo }],
  getRecommendActivity: [{}],
  outsideadvisorIsExist: [{ ...signUps, acNo: example.partnersActivityNo }],
  outsideadvisorCount: [{ ...signUps, acNo: example.partnersActivityNo }],
  outsideadvisorList: [{ ...signUps, acNo: example.partnersActivityNo }],
  activitySignUpInfo: [{ id: example.pendingSignUp.id }],
  activitySignUpRecord: [signUps],
  signupRecordCustomerNew: [signUps],
  signupRecordCustomerOld: [signUps],
  getAssetsList: [{ value: userId }],
  getAssetsDetail: [{ value: example.ownPlan.id }],
  getCourseDetail: [{ value: example.videoCourse.id }],
  getSchoolList: [{}],
  getLatestCourse: [{}],
  getHotCourse: [{}],
  selectCategorySchool: [{}],
  selectPlayRecord: [{}],
  investorEducationIndex: [{}],
  investorEducationList: [{}],
  investorEducationDetail: [{ id: example.educationVideo.id }],
  investorEducationDetailFromCenter: [{ courseId: firstId.platformCourse + 1 }],
  investorEducationRecord: [{ entCourseId: example.educationVideo.id }],
  getShortVideos: [{ entId }],
  getShortVideoDetail: [{ id: shortVideoId }],
  recommendLiveShow: [{}],
  liveShowCategories: [{}],
  liveShowList: [{}],
  liveShowDetail: [{ id: firstId.liveShow }],
  liveShowDetailAttachment: [{ contentId: firstId.liveShow }],
  liveContentShareGet: [{ id: firstId.liveShow }],
  liveContentGet: [{ id: firstId.liveShow }],

  getLatestHeadline: [{}],
  getHeadline: [{ headlineId }],
  getHeadlineJsonByApi: [{ headlineId }],
  getMarketingList: [{}],
  getOwnerEntryStatus: [{ position: "LEADS", ...article }],
  getOwnerConfig: [{ action: "SHARED", ...article }],
  listMomentsHistoryArticle: [{}],
  getContentList: [{}],
  getDetailInfo: [{ value: example.article.id }],
  getGenArticleDetail: [{ id: String(firstId.generatedArticle) }],
  getArticle: [{ category: "INSURANCE_CUSTOMER_ACQUISITION" }],
  listArticleCategory: [{}],
  getInformationCategory: [{}],
  informationDetailList: [{ value: [example.article.id] }],
  getPrdDisclosure: [{}],
  searchPrdDisclosure: [{ productName: "稳盈" }],
  getPrdDisclosureDetail: [{ id: firstId.disclosure }],
  getNewPrdDisclosureDetail: [{ no: firstId.disclosure + 41 }],
  searchNotice: [{}],
  selectFortunePageByTagId: [{}],
  getFortuneInfoById: [{ id: `CF${firstId.wealthArticle}` }],
  listPosterCategory: [{}],
  listPosterByCategory: [{ categoryId: firstId.posterCategory }],
  getV2ContentCategoryList: [{}],
  getV2ContentList: [{}],
  listMomentsCategory: [{}],
  listMomentsRecommendation: [{}],
  listMomentsContent: [{ categoryId: firstId.postCategory }],
  listInsMomentsContent: [{ categoryId: firstId.postCategory + 1 }],
  listActivityReceiver: [{ realm: "OWNER_CONTENT", entityId: firstId.ownerContent }],
  getOwnerContent: [{ ownerContentId: firstId.ownerContent }],
  listWechatArticle: [{}],
  getInvestorTagList: [{ wechatInfoId }],
  getInvestorTagCategoryList: [{ wechatInfoId }],
  getInvestorDetailPath: [{ wechatInfoId }],
  getNewAddPath: [{ wechatInfoId: String(example.relayedVisitor.wechatId) }],
  getTrackingList: [{ investorId: visitor.wechatId }],
  getRelatedMarketClueList: [{}],
  getMarketClueList: [{ registerId: idleCustomer.id }],
  getActivityMessage: [{}],
  getLatestMarketClue: [{}],
  getAlarmView: [{}],
  getAlarmShareSelf: [{}],
  getAlarmShareOther: [{}],
  getAlarmShareSelfDetail: [{ shareId: example.share.id }],
  getAlarmShareOtherDetail: [{ shareId: example.share.id }],
  getStatisticToday: [{}],
  getStatisticTrendReceiver: [lastWeek],
  getStatisticTrendShareSelf: [lastWeek],
  getStatisticTrendShareOther: [lastWeek],
  getStatisticInVestor: [lastWeek],
  getStatisticClue: [lastWeek],
  getMarketingInvestorCount: [{}],
  getActivityWechatList: [{ userId: adviser.outId }],
  getInvestorList: [{ sortBy: "latestAccess" }],
  getTodayNew: [{}],
  getInvestorDetail: [{ wechatInfoId }],
  getUserPrefer: [{ unionId: visitor.unionid }],
  marketingUserPreferNum: [{ ownerId: userId }],
  marketingUserPreferProduct: [{ entId }],
  getRankMessage: [{}],
  getRankTotal: [{}],
  getMarketingInvestorInfluenceScore: [{}],
  getWechatInfoIdByUnionId: [{ unionid: visitor.unionid }],
  getMarketingExpandSubGraphZvkg: [{ advisorId: adviser.outId, nodeId: wechatInfoId }],
  getMarketingDetail: [{ advisorId: adviser.outId, investorId: wechatInfoId }],
  getHighValueDayCount: [{ advisorId: adviser.outId, days: "1,7" }],
  getHighValueDay: [{ advisorId: adviser.outId, day: 7 }],
  getMyIfaReservation: [{}],
  myIfaReservationDetail: [{ value: example.independentAdviser.id }],
  getMyIfaDetail: [{ value: example.independentAdviser.id }],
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
const reminder = { reminderType: 1, customerId: customer.id, reminderDate: now, memo: "回电" };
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

/** Example arguments for each call that changes data. */
export const changingCalls: { [Name in ChangingCallName]: Sent<Name>[] } = {
  // Not tested here: these calls are sent before the approval, or need a code by SMS.
  register: [],
  findPassword: [],
  idAuth: [],
  changeMobile: [],
  changePassword: [{ password: "0".repeat(32), oldPassword: "e99a18c428cb38d5f260853678922e03" }],
  updateEmail: [{ value: "new@tavix.example" }],
  uploadHeadPortrait: [{}],

  activityApply: [{ acNo: example.activityNo, customerId: idleCustomer.id }],
  activitySignUpInfoUpdate: [{ id: example.pendingSignUp.id, remarkName: "陈先生", remarkNumber: "2" }],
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
    // The list of bank deposits contains the name of this customer.
    { id: firstId.customer + 10, name: "王新" },
  ],
  deleteConsumer: [{ value: idleCustomer.id }],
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
  // The sandbox stores no reports.
  report: [],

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

  momentForward: [
    { type: "SHARE_CHAT", "respondent.realm": "HEADLINE", "respondent.entityId": headlineId },
    {
      type: "SHARE_MOMENTS",
      "respondent.realm": "CONTENT",
      "respondent.entityId": firstId.feedEntry,
      "association.realm": "ARTICLE",
      "association.entityId": example.article.id,
    },
    { type: "SHARE", "respondent.realm": "CONTENT", "respondent.entityId": firstId.post },
    { type: "SHARE_CHAT", "respondent.realm": "OWNER_CONTENT", "respondent.entityId": firstId.ownerContent },
  ],
  getParentId: [{}],
  play: [{ value: example.videoCourse.lessons[0] }],
  addPlayRecord: [{ courseId: example.videoCourse.id, relationId: example.videoCourse.lessons[0], playSeconds: 60 }],
  addVisitRecord: [{ courseId: example.videoCourse.id, visitStartTime: now, visitEndTime: now + 60_000 }],
  activityViewAdd: [{ acNo: example.activityNo, sourceId: 1 }],
  liveShowViewRecordAdd: [{ kroContentId: firstId.liveShow, advisorId: userId }],
  getMessageDetailList: [{ reminderType: 1 }],
  readNewCalendars: [{}],
  readNewReservations: [{}],
  getRankMessage: [{}],
  getRankMessageNews: [{}],
  sendMessage: [{ fromIdentifier: "im101", toIdentifier: "im105", msgText: "你好" }],
  clueDetailImAddChat: [{ userId, wechatId: visitor.wechatId }],
};
