import { enumType } from "@/common/enumType";
import type { reservations as calls } from "@/net/calls/reservations";
import type { Investment } from "@/net/records/Investment";
import type { ReservationQuery } from "@/net/records/ReservationQuery";
import { contractsOf } from "../figures/customers";
import { monthOf } from "../figures/periods";
import { categoryOf } from "../figures/products";
import { overallStatusOf } from "../figures/reservationStates";
import { signed, signTotal } from "../figures/signings";
import type { AnswerRequest } from "../platform/AnswerRequest";
import { refuse } from "../platform/Refusal";
import type { State } from "../seed";
import { unitOf } from "../seed/productTexts";
import type { Reservation } from "../seed/reservations";
import { answersFor, type Sent } from "./answersFor";
import { dateTimeText } from "./dateText";
import { ownCustomer } from "./ownCustomer";
import { productOf, reservationRecord } from "./reservationRecord";
import { wishOf } from "./wishOf";

const { KRO, INSURANCE } = enumType.reservationType.reservationCategory;
const { UNTREATED, PROCESSING } = enumType.invest.statusEnum;

export const reservations = answersFor<typeof calls>({
  getMyReservation(query, request) {
    const { state, adviser } = request;
    const own = state.reservations.filter(({ adviserId }) => adviserId === adviser.id);
    const newestFirst = own.filter(meets(query, state)).toSorted((a, b) => b.createTime - a.createTime);
    return request.rows(newestFirst.map((reservation) => reservationRecord(reservation, state)));
  },

  getAdvisorHoldAndEndNum({ value }, request) {
    const all = investments(request, value);
    const end = all.filter(hasEnded).length;
    return { hold: all.length - end, end };
  },

  getInvestRecord({ customerId, isOver }, request) {
    const all = investments(request, customerId);
    const wanted = all.filter((reservation) => hasEnded(reservation) === (String(isOver) === "1"));
    const newestFirst = wanted.toSorted((a, b) => b.signDate! - a.signDate!);
    return {
      reservations: request.rows(newestFirst).rows.map((reservation) => investment(reservation, request.state)),
      totalAmount: signTotal(all).signAmount,
    };
  },

  getReservationSummary({ customerId }, { state, adviser }) {
    const contracts = contractsOf(state, ownCustomer(state, adviser.id, customerId));
    const [kro, ins, lm] = [contracts.investments, contracts.insurance, contracts.affairs].map(signTotal);
    return {
      kroReservationNum: kro!.signNum,
      kroSignAmount: amountText(kro!.signAmount),
      insReservationNum: ins!.signNum,
      insSignAmount: amountText(ins!.signAmount),
      lmReservationNum: lm!.signNum,
      lmSignAmount: amountText(lm!.signAmount),
    };
  },

  addReservation(form, request) {
    const { state, adviser } = request;
    const id = nextFree(state.reservations, "id");
    state.reservations.push({
      ...wishOf(form, request),
      id,
      no: `YY${id}`,
      category: KRO,
      // Insurances have a range of their own.
      serviceId: nextFree(
        state.reservations.filter(({ category }) => category !== INSURANCE),
        "serviceId",
      ),
      adviserId: adviser.id,
      status: UNTREATED,
      createTime: Date.now(),
    });
  },

  /** Whoever changes a reservation accepts it, too. */
  updateBespeak({ id, ...form }, request) {
    const { state, adviser } = request;
    const isMeant = ({ category, serviceId, adviserId }: Reservation) =>
      category === KRO && serviceId === Number(id) && adviserId === adviser.id;
    const reservation = state.reservations.find(isMeant) ?? refuse("预约单不存在或已不在您的名下");
    if (reservation.status !== UNTREATED) refuse("该预约单已受理，不能再修改");
    Object.assign(reservation, wishOf(form, request, reservation), { status: PROCESSING });
  },
});

/** Whatever a query leaves out doesn't count. */
function meets({ customerId, category, productId, productNo, status, isAll, ym }: Sent<ReservationQuery>, state: State) {
  const month = String(isAll) === "0" ? ym || monthAsAsked(Date.now()) : undefined;
  const conditions: [asked: unknown, told: (reservation: Reservation) => unknown][] = [
    [customerId, (reservation) => reservation.customerId],
    [category, (reservation) => reservation.category],
    [productId, (reservation) => reservation.productId],
    [productNo, (reservation) => productOf(reservation, state).no],
    [status, overallStatusOf],
    [month, ({ signDate, createTime }) => monthAsAsked(signDate ?? createTime)],
  ];
  const asked = conditions.filter(([value]) => value !== undefined && value !== null);
  return (reservation: Reservation) => asked.every(([value, told]) => String(value) === String(told(reservation)));
}

/** "YYYYMM". */
const monthAsAsked = (time: number) => monthOf(time).replace("-", "");

const nextFree = (taken: Reservation[], key: "id" | "serviceId") => Math.max(...taken.map((reservation) => reservation[key])) + 1;

/** A customer's, or those of all customers. */
function investments({ state, adviser }: AnswerRequest, customerId: unknown): Reservation[] {
  return customerId === undefined
    ? signed(state, { adviserId: adviser.id }).filter(({ category }) => category === KRO)
    : contractsOf(state, ownCustomer(state, adviser.id, customerId)).investments;
}

const hasEnded = ({ status }: Reservation) => status === enumType.invest.statusEnum.ENDED;

/** The app shows the amounts as they come, and a dash for 0. */
const amountText = (amount: number) => (amount ? `${amount}万元` : 0);

function investment(reservation: Reservation, state: State): Investment {
  const product = productOf(reservation, state);
  const { name, term } = product;
  const { signAmount, foreignAmount = signAmount } = reservation;
  return {
    id: reservation.id,
    no: reservation.no,
    productName: name,
    categoryProperty: categoryOf(state, product).property,
    signAmountStr: `${foreignAmount}万`,
    currentUnit: unitOf(product),
    signAmount: signAmount! * 10_000,
    term: term === undefined ? undefined : `${term}个月`,
    performanceDate: dateTimeText(reservation.signDate!),
  };
}
