import { hasInsurances } from "@/common/env";
import { global } from "@/common/global";
import { isKro } from "@/common/isKro";
import type { User } from "@/common/User";

type EnableRule = (user: User) => boolean;

const isEmployed: EnableRule = ({ independent }) => !independent;
const isSwitchedOn = (flag: string) => (): boolean => Boolean(global.appUserConfig[flag]);
const offersInsurances = (flag: string) => (): boolean => hasInsurances() && isSwitchedOn(flag)();
const offersHongkong = isSwitchedOn("showInsHongkong");

/** The conditions under which a link is offered to an adviser. Links without a condition are offered to everybody. */
export const detectActionEnable: Readonly<Record<string, EnableRule>> = {
  "action://insurance/helper/list": offersInsurances("showIns"),
  "action://smallgift/detail": isSwitchedOn("showSmallGift"),
  "action://consult/fee/tab": isKro,
  "action://strategy/list": isKro,
  "action://performance/tab": isEmployed,
  "action://invitations/tab": isEmployed,
  "action://disclosure/list": isEmployed,
  "action://market/talent/list": isEmployed,
  "action://market/atlas/list": isEmployed,
  "action://shortVideo/list": isEmployed,
  "action://team/tab": ({ manager }) => Boolean(manager),
  "action://insurance/list": offersInsurances("showInsPolicy"),
  "action://insurance/hongkong/appoint/list": offersHongkong,
  "action://insurance/hongkong/reservation/policy/list": offersHongkong,
  "action://insurance/hongkong/reservation/order/list": offersHongkong,
  "action://insurance/hongkong/reservation/plan/tab": offersHongkong,
  "action://insurance/hongkong/reservation/book/list": offersHongkong,
  "action://insurance/hongkong/reservation/bill/list": offersHongkong,
  "action://conversation/list": isSwitchedOn("showIm"),
};

/** Returns whether a link is offered to the adviser. Uses the enterprise's settings as far as they have been loaded. */
export function isActionEnabled(link: string | undefined, user: User): boolean {
  return link === undefined || !Object.hasOwn(detectActionEnable, link) || detectActionEnable[link]!(user);
}
