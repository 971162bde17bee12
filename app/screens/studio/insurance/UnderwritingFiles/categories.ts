import { enumType } from "@/common/enumType";

const {
  POLICY_FILE_CARDS,
  POLICY_FILE_HEALTH_REPORT,
  POLICY_FILE_QUESTIONNAIRE,
  POLICY_FILE_FINANCIAL_EVIDENCE,
  POLICY_FILE_INSURANCE_FILES,
} = enumType.reservationType.insUploadCategory;

/** The categories of files that an underwriter may require, in the order of the screen. */
export const categories = [
  { category: POLICY_FILE_CARDS, title: "身份证及银行卡" },
  { category: POLICY_FILE_HEALTH_REPORT, title: "体检报告（含病历）" },
  { category: POLICY_FILE_QUESTIONNAIRE, title: "相关问卷" },
  { category: POLICY_FILE_FINANCIAL_EVIDENCE, title: "财务证明" },
  { category: POLICY_FILE_INSURANCE_FILES, title: "保单附件" },
] as const;
