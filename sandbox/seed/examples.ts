/**
 * The first id of each kind of record. Each kind has its own range, so that a mixed-up id is noticed at once. A new kind of
 * record needs a free range here.
 */
export const firstId = {
  enterprise: 11,
  adviser: 101,
  customer: 1001,
  /** Customers of the other advisers, and those who are added later. */
  colleaguesCustomer: 3001,
  category: 5001,
  investmentProduct: 20001,
  affairsProduct: 30001,
  insuranceProduct: 40001,
  /** Part of the `no` of a product with its own layout: "NP50001". */
  layoutProduct: 50001,
  message: 60001,
  calendarEntry: 70001,
  communication: 80001,
  bankCard: 90001,
  attachment: 100001,
  underwritingFile: 105001,
  assetPlan: 110001,
  /** The copy of a plan that was sent to a customer. */
  sentPlan: 115001,
  article: 120001,
  /** Part of the id of an article on wealth: "CF125001". */
  wealthArticle: 125001,
  articleCategory: 130001,
  /** Part of the `no` of an activity: "HD140001". */
  activity: 140001,
  activityType: 145001,
  signUp: 150001,
  courseCategory: 155001,
  course: 160001,
  lesson: 165001,
  /** An entry in a topic, which refers to a course. */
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
  /** The `employeeId` of the platform's own experts, and part of their accounts: "zv280001". */
  expert: 280001,
  /** Part of the id of a group: "group285001". */
  chatGroup: 285001,
  /** The course behind an education item. */
  platformCourse: 320001,
  /** The lines of all chats are numbered in one sequence. */
  chatLine: 400001,
  /** The customers' own accounts, which are the `investorId` of customer records. */
  account: 500001,
  /** Part of the `no` of a reservation: "YY600001". */
  reservation: 600001,
  /** The `serviceId` of reservations of investments, which is `otherInfo.kroId` in the calls, and of affairs services. */
  classicReservation: 650001,
  insuranceReservation: 680001,
  /** Part of the id of a share: "sh700001". */
  share: 700001,
  visit: 800001,
  /** Also the `investorId` of clue records. */
  visitor: 900001,
} as const;

/** Records that are always there, for example to open a screen with them in tests. */
export const example = {
  adviser: { id: 101, mobile: "13800138000", outId: "fa101" },
  /** Is self-employed, and cooperates with the first adviser. */
  independentAdviser: { id: 102, mobile: "13800138001", customerId: 3001 },
  adviserUnderReview: { id: 103, mobile: "13800138002" },
  refusedAdviser: { id: 104, mobile: "13800138003" },
  /** Manages "杭州分公司", and doesn't see the departments above it. */
  branchManager: { mobile: "13800138158" },
  /** Signs in to a second browser, to chat with the first adviser. */
  colleague: { id: 105, mobile: "13800138100", name: "郑鹏飞" },
  /** Is also one of the platform's experts. */
  expertColleague: { id: 106, name: "梁雨桐" },
  password: "abc123",
  department: { code: "D1", name: "华东财富管理中心" },
  /** Has 45 members. */
  largeDepartment: { code: "D111", name: "上海一部" },

  /** Verified, with records of every kind. */
  customer: { id: 1001, investorId: 500001, name: "王建国" },
  namelessCustomer: { id: 1002, name: "" },
  unevaluatedCustomer: { id: 1003 },
  cautiousCustomer: { id: 1004 },
  boldCustomer: { id: 1005 },
  /** Has registered through a page that the adviser had shared. */
  convertedCustomer: { id: 1036 },
  /** Has neither reservations nor sign-ups, and can therefore be deleted. */
  idleCustomer: { id: 1007 },
  formerCustomer: { id: 1046 },

  investmentProduct: { id: 20001, outId: "kp20001", name: "稳盈季季鑫一号" },
  affairsProduct: { id: 30001, outId: "lm30001", name: "新加坡家族办公室设立" },
  insuranceProduct: { productId: 40001, productName: "康佑一生终身重疾险" },
  /** Sold out, with a price in US dollars. */
  overseasProduct: { id: 20203 },
  layoutProduct: { no: "NP50001", templateId: "611", name: "启航混合策略私募基金" },

  /** May be shared anywhere. */
  basePlan: { id: 110001, name: "稳健养老方案" },
  /** May not be shared. One of its products is withdrawn, and with 1000万元 one category doesn't add up. */
  unevenBasePlan: { id: 110004, name: "家业长青方案" },
  /** The first adviser's own plan, with a category of its own and a product in US dollars. */
  ownPlan: { id: 110003, name: "企业主家庭方案" },
  /** The copy of `ownPlan` that `customer` was sent. */
  sentPlan: { id: 115002 },

  reservation: { no: "YY600001", kroId: 650001 },
  /** Neither accepted nor refused yet. Orders of affairs services are identified by their number. */
  newReservation: { no: "YY600002", kroId: 650002 },
  newAffairsOrder: { no: "YY600009" },
  /** Accepted, and not ordered yet. */
  acceptedInsurance: { no: "YY600901", id: 680901 },
  /** Its underwriter has asked for more files. */
  underwrittenInsurance: { no: "YY600902", id: 680902 },
  share: { id: "sh700001" },
  visit: { viewId: 800001 },
  visitor: { wechatId: 900001, unionid: "union900001", nickName: "海阔天空" },
  /** The visitor who has become `customer`. */
  customersVisitor: { wechatId: 900005 },
  /** Has the highest possible number of tags. */
  visitorWithAllTags: { wechatId: 900004 },
  /** Came today through a link that four friends had forwarded. */
  relayedVisitor: { wechatId: 900073, unionid: "union900073" },
  visitorWithoutChat: { wechatId: 900003, nickName: "A00 装修老李" },

  /**
   * The conversations of the first adviser, as parameters of the chat screen. `visitorsChat` has three pages with all kinds
   * of messages.
   */
  visitorsChat: { title: "海阔天空", convType: 1, sender: "wx900001" },
  /** The colleague hasn't read its last two messages. */
  colleaguesChat: { title: "郑鹏飞", convType: 1, sender: "im105" },
  expertsChat: { title: "沈文娟", convType: 1, sender: "zv280001" },
  /** Ends with a message that was withdrawn. */
  withdrawnChat: { title: "岁月静好🌸", convType: 1, sender: "wx900004" },
  /** Ends with a voice message. */
  voiceChat: { title: "平安是福", convType: 1, sender: "wx900006" },
  /** Owned by the first adviser. The colleague has one unread message. */
  ownGroup: { title: "资产配置沙龙筹备", convType: 2, sender: "group285001" },
  colleaguesGroup: { title: "早会搭子", convType: 2, sender: "group285002" },

  /** Has everything that an activity can have. */
  activityNo: "HD140001",
  /** Has a sign-up by the independent adviser, too. */
  partnersActivityNo: "HD140002",
  unsharedActivityNo: "HD140004",
  /** Has a sign-up of the former customer. */
  pastActivityNo: "HD140005",
  withdrawnActivityNo: "HD140007",
  /** A sign-up for `activityNo` that still needs an approval. */
  pendingSignUp: { id: 150002, customerId: 1035 },

  /** Has an attachment, a video, and a product of each family. */
  article: { id: 120001, outId: "asset-allocation" },
  withdrawnArticle: { outId: "earlier-allocation" },

  /** Has ten parts, audios and videos. */
  educationTopic: { id: 170001, title: "家庭资产配置十讲" },
  /** Has three pages of visits. */
  educationVideo: { id: 170002, title: "利率下行，存款该怎么放" },
  withdrawnEducation: { id: 170031 },

  /** Has characters in its title that are special in an address. */
  liveShowWithSigns: { id: 180007, title: "养老金 Q&A #1" },
  withdrawnLiveShow: { id: 180008 },

  /** A video with five lessons in two sections. */
  videoCourse: { id: 160001, type: 2, title: "新人必修课", lessons: [165001, 165002, 165003, 165004, 165005] },
  /** Has three lessons. */
  audioCourse: { id: 160005, type: 3, title: "老顾问的一天", lessons: [165006, 165007, 165008] },
  /** A single file, with a document. */
  shortCourse: { id: 160007, type: 2, title: "读懂一份信托计划" },
  /** Six courses of all four types. */
  topicCourse: { id: 160012, type: 4, title: "私募基金入门六讲" },
  /** May not be saved. */
  lockedCourse: { id: 160014, type: 2, title: "重疾险条款逐条看" },
  articleCourse: { id: 160002, type: 1, title: "合规展业十问" },
} as const;
