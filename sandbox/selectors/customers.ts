import type { State } from "../seed";
import type { SentPlan } from "../seed/assetPlans";
import type { Attachment } from "../seed/attachments";
import type { BankCard } from "../seed/bankCards";
import type { Customer } from "../seed/customers";
import { isSignedUp } from "./activities";
import { talksOf } from "./communications";
import { convertedVisitorsOf } from "./conversions";
import { byService, signedReservations, signTotal } from "./signings";

/** Returns the adviser's current customers. */
export function customersOf({ customers }: State, adviserId: number): Customer[] {
  return customers.filter((customer) => customer.adviserId === adviserId && !customer.former);
}

/** Returns the customer's contracts by service. The figures on a customer's page count only the `investments`. */
export function contractsOf(state: State, { id }: Customer) {
  return byService(signedReservations(state, { customerId: id }));
}

export const bankCardsOf = ({ bankCards }: State, { id }: Customer): BankCard[] => bankCards.filter(({ customerId }) => customerId === id);
/** Returns the customer's own files, without those of reservations. */
export const attachmentsOf = ({ attachments }: State, { id }: Customer): Attachment[] =>
  attachments.filter(({ customerId }) => customerId === id);
export const sentPlansOf = ({ sentPlans }: State, { id }: Customer): SentPlan[] => sentPlans.filter(({ customerId }) => customerId === id);

/** Returns the figures of a customer's page. They match the lists that the page opens. */
export function customerFigures(state: State, customer: Customer) {
  const { id } = customer;
  const isOfCustomer = ({ customerId }: { customerId?: number }) => customerId === id;
  const clueNum = convertedVisitorsOf(state, customer).length;
  const talks = talksOf(state, customer.adviserId)
    .filter(isOfCustomer)
    .map(({ time, noted }) => time ?? noted);
  return {
    ...signTotal(contractsOf(state, customer).investments),
    clueNum,
    lastCommunicationTime: talks.length ? Math.max(...talks) : undefined,
    bankCardNum: bankCardsOf(state, customer).length,
    attachmentsCount: attachmentsOf(state, customer).flatMap(({ files }) => files).length,
    assetsNum: sentPlansOf(state, customer).length,
    canDelete: clueNum > 0 || [...state.reservations, ...state.signUps.filter(isSignedUp)].some(isOfCustomer) ? 0 : 1,
  };
}
