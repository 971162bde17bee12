import type { State } from "../seed";
import type { Customer } from "../seed/customers";
import { visitorsBehind } from "./conversions";
import { byService, signed, signTotal } from "./signings";

/** The customers whom an adviser serves; former ones have left the book. */
export function bookOf({ customers }: State, adviserId: number): Customer[] {
  return customers.filter((customer) => customer.adviserId === adviserId && !customer.former);
}

/** The customer's contracts by service. Wherever a customer's investments are counted, it is those of the first. */
export function contractsOf(state: State, { id }: Customer) {
  return byService(signed(state, { customerId: id }));
}

/** What a customer's page counts, and what the lists behind it hold. */
export function customerFigures(state: State, customer: Customer) {
  const { id } = customer;
  const isOfCustomer = ({ customerId }: { customerId?: number }) => customerId === id;
  const clueNum = visitorsBehind(state, customer).length;
  const talks = state.communications.filter(isOfCustomer).map(({ time, noted }) => time ?? noted);
  return {
    ...signTotal(contractsOf(state, customer).investments),
    clueNum,
    lastCommunicationTime: talks.length ? Math.max(...talks) : undefined,
    bankCardNum: state.bankCards.filter(isOfCustomer).length,
    attachmentsCount: state.attachments.filter(isOfCustomer).flatMap(({ files }) => files).length,
    assetsNum: state.sentPlans.filter(isOfCustomer).length,
    canDelete: clueNum > 0 || state.reservations.some(isOfCustomer) ? 0 : 1,
  };
}
