import dayjs from "dayjs";
import { enumType } from "@/common/enumType";
import type { reservations as calls } from "@/net/calls/reservations";
import type { Investment } from "@/net/records/Investment";
import { dateTimeText } from "../../dates";
import { refuse } from "../../platform/Refusal";
import type { RequestContext } from "../../platform/RequestContext";
import type { State } from "../../seed";
import { termText, unitOf } from "../../seed/productTexts";
import type { Reservation } from "../../seed/reservations";
import { amountText, inYuan } from "../../selectors/amounts";
import { contractsOf } from "../../selectors/customers";
import { kindOf } from "../../selectors/products";
import { customerOf, productOf } from "../../selectors/reservations";
import { byService, signedReservations, signTotal } from "../../selectors/signings";
import { answersFor } from "../answersFor";
import { ownCustomer } from "../customers/ownCustomer";

/** The contracts of one customer, or of all the adviser's customers. */
export const signRecords = answersFor<typeof calls>({
  getReservationSummary({ customerId }, request) {
    const contracts = contractsFor(request, customerId);
    const [kro, ins, lm] = [contracts.investments, contracts.insurance, contracts.affairs].map(signTotal);
    return {
      kroReservationNum: kro!.signNum,
      kroSignAmount: totalText(kro!.signAmount),
      insReservationNum: ins!.signNum,
      insSignAmount: totalText(ins!.signAmount),
      lmReservationNum: lm!.signNum,
      lmSignAmount: totalText(lm!.signAmount),
    };
  },

  getAdvisorHoldAndEndNum({ value }, request) {
    const all = contractsFor(request, value).investments;
    const end = all.filter(hasEnded).length;
    return { hold: all.length - end, end };
  },

  getInvestRecord({ customerId, isOver }, request) {
    const shown = filterEnded(contractsFor(request, customerId).investments, isOver);
    const newestFirst = shown.toSorted((a, b) => b.signDate! - a.signDate!);
    return {
      reservations: request.rowsPage(newestFirst).rows.map((reservation) => investment(reservation, request.state)),
      totalAmount: signTotal(shown).signAmount,
    };
  },

  mySignReservation({ isOver, categoryId, orderBy = "order by performanceDate desc" }, request) {
    const { state } = request;
    const ofCategory = contractsFor(request).investments.filter(
      (reservation) => categoryId === undefined || productOf(reservation, state).categoryId === Number(categoryId),
    );
    const ordered = filterEnded(ofCategory, isOver).toSorted(comparatorFor(orderBy, state));
    return {
      reservationList: request.rowsPage(ordered).rows.map((reservation) => ({
        ...investment(reservation, state),
        ...ownerOf(reservation, state),
      })),
      totalAmount: signTotal(ordered).signAmount,
    };
  },
});

function contractsFor({ state, adviser }: RequestContext, customerId?: unknown) {
  return customerId === undefined
    ? byService(signedReservations(state, { adviserId: adviser.id }))
    : contractsOf(state, ownCustomer(state, adviser.id, customerId));
}

const hasEnded = ({ status }: Reservation) => status === enumType.invest.statusEnum.ENDED;

const filterEnded = (all: Reservation[], isOver: unknown) =>
  all.filter((reservation) => hasEnded(reservation) === (String(isOver) === "1"));

/** The app shows the text unchanged, and a dash for 0. */
const totalText = (amount: number) => (amount ? amountText(amount) : 0);

/** The keys by which a list can be sorted. */
const sortKeys: Readonly<Record<string, (reservation: Reservation, state: State) => number>> = {
  performanceDate: ({ signDate }) => signDate!,
  signAmount: ({ signAmount }) => signAmount!,
  // Investments without an end count as ending last.
  expiryDate: (reservation, state) => expiryOf(reservation, state) ?? Infinity,
};

function comparatorFor(orderBy: string, state: State) {
  const [, key = "", direction] = /^order by (\w+) (asc|desc)$/.exec(orderBy) ?? [];
  const read = (Object.hasOwn(sortKeys, key) && sortKeys[key]) || refuse("不支持的排序方式");
  const sign = direction === "asc" ? 1 : -1;
  return (a: Reservation, b: Reservation) => {
    const [first, second] = [read(a, state), read(b, state)];
    return first === second ? b.id - a.id : sign * (first < second ? -1 : 1);
  };
}

function expiryOf(reservation: Reservation, state: State): number | undefined {
  const { term } = productOf(reservation, state);
  return term === undefined ? undefined : dayjs(reservation.signDate).add(term, "month").valueOf();
}

function investment(reservation: Reservation, state: State): Investment {
  const product = productOf(reservation, state);
  const { name, term } = product;
  const { signAmount, foreignAmount = signAmount, signDate } = reservation;
  const expiry = expiryOf(reservation, state);
  return {
    id: reservation.id,
    no: reservation.no,
    productName: name,
    categoryProperty: kindOf(state, product),
    signAmountStr: `${foreignAmount}万`,
    currentUnit: unitOf(product),
    signAmount: inYuan(signAmount!),
    term: term === undefined ? undefined : termText(term),
    performanceDate: dateTimeText(signDate!),
    valueDate: dateTimeText(signDate!),
    expiryDate: expiry && dateTimeText(expiry),
  };
}

function ownerOf(reservation: Reservation, state: State) {
  const { name, mobile } = customerOf(reservation, state) ?? {};
  return { customerName: name, mobile };
}
