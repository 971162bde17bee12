import { StringFormat } from "@/common";
import type { User } from "@/common/User";

interface ContactRow {
  title: string;
  text: string;
  /** What can be done with it. */
  action?: "拨打" | "复制";
}

type Row = [title: string, text: string | null | undefined, action?: ContactRow["action"]];

/** All that the card tells of its adviser, without what was left empty. */
export function contactRows(user: Partial<User>): ContactRow[] {
  const rows: Row[] = [
    ["手机号码", StringFormat.convertMobileSpace(user.mobile), "拨打"],
    ["微信", user.weChatID, "复制"],
    ["邮箱", user.email, "复制"],
    ["公司", user.enterpirseName, "复制"],
    ["公司归属关系", user.belongToName, "复制"],
    ["公司地址", user.cardEnterpirseAddress || user.companyData?.address, "复制"],
    ["个人介绍", user.introduction],
    ["擅长领域", user.specialty],
    ["所获荣誉", user.honors],
    ["管理资产", user.assetsManagement],
  ];
  return rows.flatMap(([title, text, action]) => (text && String(text).trim() ? { title, text: String(text), action } : []));
}
