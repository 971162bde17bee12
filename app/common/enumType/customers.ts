import { byCode } from "./byCode";

export const gender = byCode({ 0: "男", 1: "女" });

export const idcard = byCode({
  1: "身份证",
  2: "护照",
  3: "军官照",
  4: "香港身份证",
  5: "台湾身份证",
  6: "台胞证",
  7: "澳门身份证",
  8: "港澳居民来往内地通行证",
  99: "其他",
});

export interface CustomerSource {
  value: number | string;
  name: string;
}

const builtInSources = {
  STAFF_RECOMMENDATION: { value: 1, name: "员工推荐" },
  CUSTOMER_RECOMMENDATION: { value: 2, name: "老客户推荐" },
  MARKETING_ACTIVITY: { value: 3, name: "市场活动" },
  TELE_MARKETING: { value: 4, name: "电话销售" },
  STAFF: { value: 5, name: "内部员工" },
  SALES_RESOURCE: { value: 6, name: "销售人员自有资源" },
  CUSTOMER_CONTINUED: { value: 7, name: "老客户续投" },
  BACK_ADD: { value: 8, name: "后台录入" },
  OTHERS: { value: 99, name: "其他销售方式" },
};

const fixedTables = {
  certification: {
    uncertified: { value: 0, name: "未实名" },
    certified: { value: 1, name: "已实名" },
  },
  intention: byCode({ 1: "非常有意向", 2: "较有意向", 3: "一般需继续了解", 4: "可能性较小或尚未明确情况", 5: "可能性极小或不可能" }),
  preference: byCode({ 1: "P2P", 2: "信托", 3: "有限合伙", 4: "基金", 5: "保险", 99: "其他" }),
  timeContact: byCode({ 1: "工作日上班时间", 2: "工作日非上班时间 18:00-22:00", 3: "节假日 10:00-18:00" }),
} as const;

/** `channel` lists the customer sources: the built-in ones until the enterprise's own replace them after sign-in. */
export const investor: { channel: Readonly<Record<string, CustomerSource>> } & typeof fixedTables = {
  channel: builtInSources,
  ...fixedTables,
};

/** The customer's tolerance of risk, one bit for each level. */
export const customerRiskLevel = { conservative: 1, steady: 2, balanced: 4, beenterprising: 8, radical: 16 } as const;

export type CustomerRiskLevel = (typeof customerRiskLevel)[keyof typeof customerRiskLevel];

export const newInvestServiceRiskLevel = { R1: 1, R2: 2, R3: 3, R4: 4, R5: 5 } as const;

/** The way in which a marketing clue became a customer: added by hand, or by registering. */
export const clueTransformType = { HANDCRAFT: 1, REGISTER: 2 } as const;

export type ClueTransformType = (typeof clueTransformType)[keyof typeof clueTransformType];

/** The verification state of a customer's real name. */
export const customerAuthStatus = { NONE: 0, CHECKING: 1, VERIFIED: 2 } as const;

/** The origin of a communication record: this app, or the enterprise's back office. */
export const communicationSource = { advisor: 1, saas: 2 } as const;

export const calendar = {
  agendaTypeEnum: byCode({ 1: "日常沟通", 2: "投资意向", 99: "其他" }),
  agendaTypeColor: byCode({
    1: "#007aff",
    2: "#ff7800",
    3: "#C5E537",
    4: "#13CBC4",
    5: "#0652DD",
    6: "#ED415E",
    7: "#F79F20",
    8: "#FFC314",
    9: "#FDA8DF",
    10: "#D97FFA",
    11: "#9880FA",
    12: "#98B613",
    13: "#0B948F",
    14: "#083EA1",
    15: "#FF2922",
    99: "#20bbb6",
  }),
} as const;
