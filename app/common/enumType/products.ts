import { byCode } from "./byCode";

/** The category of an investment product. */
export const productType = {
  P2P: 1,
  TRUST_PLAN: 2,
  ASSET_MANAGEMENT_PLAN: 3,
  STOCK_PRIVATE_FUND: 4,
  SECURITY_PRIVATE_FUND: 5,
  PUBLIC_FUND: 6,
  OVERSEAS_INVEST: 7,
  MOTHER_FUND: 8,
  INSURE: 9,
} as const;

/** The family of a service. It determines the list call, the card and the detail screen. */
export const productFirstProperty = {
  INVEST_SERVICE: 1,
  TRANSACTION_SERVICE: 2,
  INS_SERVICE: 3,
  INVEST_SERVICE_NEW: 4,
} as const;

export type ProductFamily = (typeof productFirstProperty)[keyof typeof productFirstProperty];

/** The origin of a product record. */
export const productSourse = { LOCAL: 1, MARKET: 2, INSURANCE: 3 } as const;

/** The sections at the end of a product's page. */
export const productTailType = {
  RISK_INFO: { value: "1", name: "风险揭示" },
  INTRODUCTION: { value: "2", name: "项目详情" },
  TRANSFER_RULE: { value: "3", name: "转让规则" },
  REDEEM_RULE: { value: "4", name: "认购赎回规则" },
  BONUS_INFO: { value: "5", name: "分红信息" },
  ATTACH: { value: "6", name: "项目附件" },
  PRD_ANNOUNCEMENT: { value: "7", name: "产品公告" },
  PRD_ACCOUNT: { value: "8", name: "募集账号" },
} as const;

export const product = {
  status: ["预热中", "募集中", "募集结束", "已清算"],
  statusColor: ["#FF8739", "#EA3A43", "#CCCCCC", "#CCCCCC"],
  termType: {
    FIXED_MATURITYDATE: { value: "1", name: "固定到期日" },
    FIXED_PERIOD: { value: "2", name: "固定期限" },
    PERIODIC: { value: "3", name: "周期性回款" },
  },
} as const;

/** Product fields that are amounts, with their unit. */
export const needAddUnitKey = byCode({ establish: "元", publishScale: "元" });

export const transactionPublishStatus = { TO_BE_PERFECT: 1, TO_BE_ENABLE: 2, ENABLE: 3, DISABLE: 4 } as const;

export const transactionProductStatus = { PRD_END: 0, PRD_ING: 1 } as const;

export const transactionMaterialMarket = { MaterialMarket_NULL: 1, MaterialMarket_YES: 2 } as const;

/** The layouts that the enterprise configures for its service lists and pages. */
export const schemeObjectKey = {
  ENT_SERVICE_LIST: "ent_service_list",
  RECOMMEND_SERVICE_LIST: "recommend_service_list",
  CONSULTANT_SERVICE_LIST: "consultant_service_list",
  DETAIL_PAGE_ABSTRACT_FIELD: "detail_page_abstract_field",
  DETAIL_PAGE_OPERATE_AREA: "detail_page_operate_area",
  DETAIL_PAGE_DETAIL_AREA: "detail_page_detail_area",
  INVESTOR_RECOMMEND_SERVICE_LIST: "investor_recommend_service_list",
  INVESTOR_CONSULTANT_SERVICE_LIST: "investor_consultant_service_list",
  INVESTOR_DETAIL_PAGE_ABSTRACT_FIELD: "investor_detail_page_abstract_field",
  INVESTOR_DETAIL_PAGE_OPERATE_AREA: "investor_detail_page_operate_area",
  INVESTOR_DETAIL_PAGE_DETAIL_AREA: "investor_detail_page_detail_area",
} as const;
