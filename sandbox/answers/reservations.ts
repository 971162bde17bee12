import { enumType } from "@/common/enumType";
import type { reservations as calls } from "@/net/calls/reservations";
import type { Investment } from "@/net/records/Investment";
import type { Reservation as ReservationRecord } from "@/net/records/Reservation";
import { contractsOf } from "../figures/customers";
import { signed, signTotal } from "../figures/signings";
import type { AnswerRequest } from "../platform/AnswerRequest";
import { refuse } from "../platform/Refusal";
import type { State } from "../seed";
import type { Reservation } from "../seed/reservations";
import { answersFor } from "./answersFor";
import { dateText, dateTimeText } from "./dateText";
import { ownCustomer } from "./ownCustomer";
import { wishOf } from "./wishOf";

const { KRO, INSURANCE } = enumType.reservationType.reservationCategory;
const { INVEST_SERVICE_NEW } = enumType.productFirstProperty;
const { UNTREATED, PROCESSING } = enumType.invest.statusEnum;
const { WAN_YUAN } = enumType.reservationType.unit;

export const reservations = answersFor<typeof calls>({
  getMyReservation(query, request) {
    const { state, adviser } = request;
    const isWanted = (value: unknown, wanted: unknown) => wanted === undefined || wanted === null || String(value) === String(wanted);
    const found = state.reservations.filter(
      ({ adviserId, customerId, category, status, productId }) =>
        adviserId === adviser.id &&
        isWanted(customerId, query.customerId) &&
        isWanted(category, query.category) &&
        isWanted(status, query.status) &&
        isWanted(productId, query.productId),
    );
    return request.rows(found.toSorted((a, b) => b.createTime - a.createTime).map((reservation) => record(reservation, state)));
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

const productOf = ({ productId }: Reservation, { products }: State) => products.find(({ id }) => id === productId)!;

function investment(reservation: Reservation, state: State): Investment {
  const { name, term, categoryId } = productOf(reservation, state);
  return {
    id: reservation.id,
    no: reservation.no,
    productName: name,
    categoryProperty: state.categories.find(({ id }) => id === categoryId)?.property,
    signAmountStr: `${reservation.signAmount}万`,
    currentUnit: "万元",
    term: term === undefined ? undefined : `${term}个月`,
    performanceDate: dateTimeText(reservation.signDate!),
  };
}

function record(reservation: Reservation, state: State): ReservationRecord {
  const { id, no, status, createTime, reservationDate, reservationAmount, signDate, signAmount, departure, memo } = reservation;
  const product = productOf(reservation, state);
  const customer = state.customers.find((known) => known.id === reservation.customerId);
  return {
    id,
    no,
    // Only here a product with a layout of its own has a category of its own.
    category: product.family === INVEST_SERVICE_NEW ? INVEST_SERVICE_NEW : reservation.category,
    status,
    // The services hand these records on as text.
    productInfo: JSON.stringify({
      id: product.id,
      productNo: product.no,
      name: product.name,
      departureDate: departure && dateText(departure),
    }),
    customerInfo: JSON.stringify({ id: reservation.customerId, name: customer?.name, mobile: customer?.mobile }),
    otherInfo: JSON.stringify({ [reservation.category === KRO ? "kroId" : "id"]: reservation.serviceId }),
    reservationAmount,
    signAmount,
    unit: WAN_YUAN,
    createTime: dateTimeText(createTime),
    reservationDate: dateTimeText(reservationDate),
    signDate: signDate && dateTimeText(signDate),
    memo,
  };
}
