/*
 * Maps names to picture addresses in the folder `notification/`. Some names, such as `investment`
 * and `notice`, also occur in the group `message` but lead to other files, so the two groups can't
 * stand in for each other.
 */
import { picture } from "./picture";

export const notification = {
  birthday: picture("notification/birthday"),
  contactme: picture("notification/contact-me"),
  cooperate: picture("notification/cooperate"),
  change: picture("notification/change"),
  communication: picture("notification/communication"),
  daily: picture("notification/daily"),
  expired: picture("notification/expired"),
  investmentRemind: picture("notification/investment-remind"),
  investment: picture("notification/investment"),
  marketing: picture("notification/marketing"),
  notice: picture("notification/notice"),
  others: picture("notification/others"),
  policy: picture("notification/policy"),
  product: picture("notification/product"),
  reservation: picture("notification/reservation"),
};
