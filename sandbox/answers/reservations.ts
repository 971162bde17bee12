import { enumType } from "@/common/enumType";
import type { reservations as calls } from "@/net/calls/reservations";
import type { ReservationQuery } from "@/net/records/ReservationQuery";
import { monthOf } from "../figures/periods";
import { overallStatusOf } from "../figures/reservationStates";
import { refuse } from "../platform/Refusal";
import type { State } from "../seed";
import type { Reservation } from "../seed/reservations";
import { answersFor, type Sent } from "./answersFor";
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
