import type { User } from "@/common/User";

/** What the styles of the business card draw. */
export interface CardInfo extends Partial<Pick<User, "name" | "mobile" | "belongToName" | "ispLogo">> {
  title?: string;
  companyName?: string;
  companyLogo?: string;
  address?: string;
  /** The adviser's portrait. */
  avator?: string;
}

/** A line without a text takes no place. Of this one nothing is to be seen but its place. */
const toCome = "\u00a0";

export function cardInfoOf(user: Partial<User>): CardInfo {
  const { name, mobile, ispLogo, independent, companyData } = user;
  // Only the card asks for the enterprise, and keeps it: before that, there may be more to come.
  const missing = companyData ? undefined : toCome;
  return {
    name,
    mobile,
    ispLogo,
    title: independent ? "咨询顾问" : user.positionDesc,
    companyName: user.enterpirseName,
    companyLogo: user.enterpirseLogo,
    address: user.cardEnterpirseAddress || companyData?.address || missing,
    belongToName: user.belongToName || missing,
    avator: user.pictureUrl,
  };
}
