import type { AllOf } from "@/common/AllOf";
import type { User } from "@/common/User";

/** The values that the styles of the business card show. */
export interface CardInfo extends Partial<Pick<User, "name" | "mobile" | "belongToName" | "ispLogo">> {
  title?: string;
  companyName?: string;
  companyLogo?: string;
  address?: string;
  /** The adviser's portrait. */
  avator?: string;
}

/** Reserves the space of a line whose text may still be loading. Empty lines take no space. */
const BLANK_LINE = "\u00a0";

export function cardInfoOf(user: Partial<User>): CardInfo {
  const { name, mobile, ispLogo, independent, companyData } = user;
  // Without `companyData`, the card is still loading, and missing texts may follow.
  const fallback = companyData ? undefined : BLANK_LINE;
  return {
    name,
    mobile,
    ispLogo,
    title: independent ? "咨询顾问" : user.positionDesc,
    companyName: user.enterpirseName,
    companyLogo: user.enterpirseLogo,
    address: user.cardEnterpirseAddress || companyData?.address || fallback,
    belongToName: user.belongToName || fallback,
    avator: user.pictureUrl,
  } satisfies AllOf<CardInfo>;
}
