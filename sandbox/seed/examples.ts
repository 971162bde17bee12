/**
 * Every kind of id has a range of its own, so that a mix-up shows at once. A new kind of record takes
 * a free range here before anything else.
 */
export const firstId = {
  enterprise: 11,
  adviser: 101,
  customer: 1001,
  /** Customers of the other advisers, and whoever is added later. */
  colleaguesCustomer: 3001,
  category: 5001,
  investmentProduct: 20001,
  affairsProduct: 30001,
  insuranceProduct: 40001,
  /** In the `no` of a product with a layout of its own: "NP50001". */
  layoutProduct: 50001,
  message: 60001,
  calendarEntry: 70001,
  communication: 80001,
  bankCard: 90001,
  attachment: 100001,
  underwritingFile: 105001,
  assetPlan: 110001,
  /** What a customer was sent is a copy with an id of its own. */
  sentPlan: 115001,
  article: 120001,
  /** In the id of an article on wealth: "CF125001". */
  wealthArticle: 125001,
  articleCategory: 130001,
  /** In the `no` of an activity: "HD140001". */
  activity: 140001,
  activityType: 145001,
  signUp: 150001,
  courseCategory: 155001,
  course: 160001,
  lesson: 165001,
  /** What a topic lists stands for a course, under an id of its own. */
  topicEntry: 166001,
  playRecord: 167001,
  educationItem: 170001,
  liveShow: 180001,
  liveShowCategory: 181001,
  headline: 190001,
  poster: 200001,
  posterCategory: 205001,
  ownerEntry: 210001,
  disclosure: 220001,
  invitation: 230001,
  fee: 240001,
  notice: 250001,
  shortVideo: 260001,
  feedCategory: 270001,
  feedEntry: 271001,
  generatedArticle: 272001,
  ownerContent: 273001,
  postCategory: 274001,
  post: 275001,
  visitorTagCategory: 276001,
  visitorTag: 277001,
  /** Of the platform's own experts: their `employeeId`, and in the account "zv280001". */
  expert: 280001,
  /** In the id of a group: "group285001". */
  chatGroup: 285001,
  /** The course behind an education item. */
  platformCourse: 320001,
  /** Counts through the lines of all chats. */
  chatLine: 400001,
  /** What a customer's account is known by: the `investorId` of customer records. */
  account: 500001,
  /** In the `no` of a reservation: "YY600001". */
  reservation: 600001,
  /** A classic reservation's id in its own service: `otherInfo.kroId`. */
  classicReservation: 650001,
  insuranceReservation: 680001,
  /** In a share's id: "sh700001". */
  share: 700001,
  visit: 800001,
  /** Also the `investorId` of clue records. */
  visitor: 900001,
} as const;

/** Records that every seed holds, for whoever needs one to open a screen with. */
export const example = {
  adviser: { id: 101, mobile: "13800138000", outId: "fa101" },
  /** Works for himself, and cooperates with the first one. */
  independentAdviser: { id: 102, mobile: "13800138001", customerId: 3001 },
  adviserUnderReview: { id: 103, mobile: "13800138002" },
  refusedAdviser: { id: 104, mobile: "13800138003" },
  /** Manages "杭州分公司", and sees nothing above it. */
  branchManager: { mobile: "13800138158" },
  /** For a second browser. */
  colleague: { id: 105, mobile: "13800138100", name: "郑鹏飞" },
  /** One of the platform's experts, too. */
  expertColleague: { id: 106, name: "梁雨桐" },
  password: "abc123",
  department: { code: "D1", name: "华东财富管理中心" },
  /** The one with 45 members. */
  largeDepartment: { code: "D111", name: "上海一部" },

  /** Verified, with a record of every kind. */
  customer: { id: 1001, investorId: 500001, name: "王建国" },
  namelessCustomer: { id: 1002, name: "" },
  unevaluatedCustomer: { id: 1003 },
  cautiousCustomer: { id: 1004 },
  boldCustomer: { id: 1005 },
  /** Registered after a look at what the adviser had shared. */
  convertedCustomer: { id: 1036 },
  /** Without any business, so that it can be deleted. */
  idleCustomer: { id: 1007 },
  formerCustomer: { id: 1046 },

  investmentProduct: { id: 20001, outId: "kp20001", name: "稳盈季季鑫一号" },
  affairsProduct: { id: 30001, outId: "lm30001", name: "新加坡家族办公室设立" },
  insuranceProduct: { productId: 40001, productName: "康佑一生终身重疾险" },
  /** Sold out, and paid in US dollars. */
  overseasProduct: { id: 20203 },
  layoutProduct: { no: "NP50001", templateId: "611", name: "启航混合策略私募基金" },

  /** May be shared anywhere. */
  basePlan: { id: 110001, name: "稳健养老方案" },
  /** May not be shared; one of its products is withdrawn, and one category doesn't add up at 1000万元. */
  unevenBasePlan: { id: 110004, name: "家业长青方案" },
  /** The first adviser's, with a category of her own and a product in US dollars. */
  ownPlan: { id: 110003, name: "企业主家庭方案" },
  /** What the customer has of the plan before. */
  sentPlan: { id: 115002 },

  reservation: { no: "YY600001", kroId: 650001 },
  /** Nobody has treated these two yet; an affairs order goes by its number. */
  newReservation: { no: "YY600002", kroId: 650002 },
  newAffairsOrder: { no: "YY600009" },
  /** Accepted, and waits for the order. */
  acceptedInsurance: { no: "YY600901", id: 680901 },
  /** Its underwriter wants more files. */
  underwrittenInsurance: { no: "YY600902", id: 680902 },
  share: { id: "sh700001" },
  visit: { viewId: 800001 },
  visitor: { wechatId: 900001, unionid: "union900001", nickName: "海阔天空" },
  /** Who the customer 王建国 was before. */
  customersVisitor: { wechatId: 900005 },
  /** Has as many tags as anybody can have. */
  visitorWithAllTags: { wechatId: 900004 },
  /** Came today, by way of four friends. */
  relayedVisitor: { wechatId: 900073, unionid: "union900073" },
  visitorWithoutChat: { wechatId: 900003, nickName: "A00 装修老李" },

  /** The first adviser's conversations, as their screen is told of them. This one has three pages, with all that a message can hold. */
  visitorsChat: { title: "海阔天空", convType: 1, sender: "wx900001" },
  /** The colleague hasn't read its last two messages. */
  colleaguesChat: { title: "郑鹏飞", convType: 1, sender: "im105" },
  expertsChat: { title: "沈砚秋", convType: 1, sender: "zv280001" },
  /** Ends with a message that was withdrawn. */
  withdrawnChat: { title: "岁月静好🌸", convType: 1, sender: "wx900004" },
  /** Ends with a voice message. */
  voiceChat: { title: "平安是福", convType: 1, sender: "wx900006" },
  /** The first adviser owns it. One message waits for the colleague. */
  ownGroup: { title: "资产配置沙龙筹备", convType: 2, sender: "group285001" },
  colleaguesGroup: { title: "早会搭子", convType: 2, sender: "group285002" },

  /** With everything that an activity can have. */
  activityNo: "HD140001",
  /** With a sign-up by the independent adviser, too. */
  partnersActivityNo: "HD140002",
  unsharedActivityNo: "HD140004",
  /** With a sign-up of the former customer. */
  pastActivityNo: "HD140005",
  withdrawnActivityNo: "HD140007",
  /** For the first of them, and still to be approved. */
  pendingSignUp: { id: 150029, customerId: 1035 },

  /** With an attachment, a video, and a service of each family. */
  article: { id: 120001, outId: "autumn-outlook" },
  withdrawnArticle: { outId: "summer-outlook" },

  /** Ten items, audios and videos. */
  educationTopic: { id: 170001, title: "家庭资产配置十讲" },
  /** With three pages of visits. */
  educationVideo: { id: 170002, title: "利率下行，存款该怎么放" },
  withdrawnEducation: { id: 170031 },

  /** Its title has signs that mean something in an address. */
  liveShowWithSigns: { id: 180007, title: "养老金 Q&A #1" },
  withdrawnLiveShow: { id: 180008 },

  /** A video in two sections with five lessons. */
  videoCourse: { id: 160001, type: 2, title: "新人必修课", lessons: [165001, 165002, 165003, 165004, 165005] },
  /** In three lessons. */
  audioCourse: { id: 160005, type: 3, title: "老顾问的一天", lessons: [165006, 165007, 165008] },
  /** One file, with a document. */
  shortCourse: { id: 160007, type: 2, title: "读懂一份信托计划" },
  /** Six courses of all four kinds. */
  topicCourse: { id: 160012, type: 4, title: "私募基金入门六讲" },
  /** May not be saved. */
  lockedCourse: { id: 160014, type: 2, title: "重疾险条款逐条看" },
  articleCourse: { id: 160002, type: 1, title: "合规展业十问" },
} as const;
