import { StringFormat } from "@/common";
import type { User } from "@/common/User";

export interface DetailRow {
  title: string;
  text: string;
  /** The label of the button that dials or copies `text`. */
  action?: "拨打" | "复制";
}

type Row = [title: string, text: string | null | undefined, action?: DetailRow["action"]];

/** Returns all details on the card. Empty ones are left out. */
export const contactRows = (user: Partial<User>): DetailRow[] =>
  filledRows([
    ["手机号码", StringFormat.convertMobileSpace(user.mobile), "拨打"],
    ["微信", user.weChatID, "复制"],
    ["邮箱", user.email, "复制"],
    ["公司", user.enterpirseName, "复制"],
    ["公司归属关系", user.belongToName, "复制"],
    ["公司地址", user.cardEnterpirseAddress || user.companyData?.address, "复制"],
    ...introductionRows(user),
  ]);

/** The texts that advisers write about themselves. */
export const introductionRows = ({ introduction, specialty, honors, assetsManagement }: Partial<User>): Row[] => [
  ["个人介绍", introduction],
  ["擅长领域", specialty],
  ["所获荣誉", honors],
  ["管理资产", assetsManagement],
];

export const filledRows = (rows: readonly Row[]): DetailRow[] =>
  rows.flatMap(([title, text, action]) => (text && String(text).trim() ? { title, text: String(text), action } : []));
