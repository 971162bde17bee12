import type { User } from "@/common/User";
import { filledRows, ownWords, type DetailRow } from "../MarketingPageCard/more/contactRows";

/** What the adviser's card tells when it is unfolded. */
export const detailsOf = (user: Partial<User>): DetailRow[] =>
  filledRows([
    ["手机号码", user.mobile, "拨打"],
    ["微信", user.weChatID, "复制"],
    ["邮箱", user.email, "复制"],
    ["公司", user.enterpirseName, "复制"],
    ["公司地址", user.enterpirseAddress || user.companyData?.address, "复制"],
    ...ownWords(user),
  ]);
