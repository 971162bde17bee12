/*
 * Maps names to picture addresses in the folder `message/`, where a file has the same name with
 * hyphens: `printOrderRemind` is `print-order-remind`. A name with `Remind` has a file of its own,
 * so `investment` and `investmentRemind` are two different pictures.
 */
import { picture } from "./picture";

export const message = {
  birthdayRemind: picture("message/birthday-remind"),
  consulting: picture("message/consulting"),
  cooperateRemind: picture("message/cooperate-remind"),
  customerCommunication: picture("message/customer-communication"),
  dailyCommunication: picture("message/daily-communication"),
  investmentRemind: picture("message/investment-remind"),
  investment: picture("message/investment"),
  inviteCustomer: picture("message/invite-customer"),
  marketActivityRemind: picture("message/market-activity-remind"),
  notice: picture("message/notice"),
  others: picture("message/others"),
  policyPaperRemind: picture("message/policy-paper-remind"),
  printOrderRemind: picture("message/print-order-remind"),
  reservationRemind: picture("message/reservation-remind"),
  serviceRemind: picture("message/service-remind"),
};
