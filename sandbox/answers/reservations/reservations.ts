import { enumType } from "@/common/enumType";
import type { reservations as calls } from "@/net/calls/reservations";
import type { ReservationQuery } from "@/net/records/ReservationQuery";
import { accept, addReservation, reject, remove } from "../../changes/reservations";
import { monthOf } from "../../dates";
import type { State } from "../../seed";
import type { Reservation } from "../../seed/reservations";
import { productOf } from "../../selectors/reservations";
import { overallStatusOf } from "../../selectors/reservationStates";
import { answersFor, type Sent } from "../answersFor";
import { readReservationForm } from "./readReservationForm";
import { reservationRecord } from "./reservationRecord";
import { reservationToHandle } from "./reservationToHandle";

const { KRO, BUSINESS } = enumType.reservationType.reservationCategory;
const { PROCESSING } = enumType.invest.statusEnum;

export const reservations = answersFor<typeof calls>({
  getMyReservation(query, request) {
    const { state, adviser } = request;
    const own = state.reservations.filter(({ adviserId, deleted }) => adviserId === adviser.id && !deleted);
    const newestFirst = own.filter(matchesQuery(query, state)).toSorted((a, b) => b.createTime - a.createTime);
    return request.rowsPage(newestFirst.map((reservation) => reservationRecord(reservation, state)));
  },

  addReservation(form, request) {
    addReservation(request.state, { ...readReservationForm(form, request), category: KRO, adviserId: request.adviser.id });
  },

  /** Changing a reservation also accepts it. */
  updateBespeak({ id, ...form }, request) {
    const reservation = reservationToHandle(request, "修改", KRO, id);
    Object.assign(reservation, readReservationForm(form, request, reservation), { status: PROCESSING });
  },
  modifyBusinessAppoint({ no, comments }, request) {
    Object.assign(reservationToHandle(request, "修改", BUSINESS, no), { memo: comments || undefined, status: PROCESSING });
  },

  acceptBespeak: ({ value }, request) => accept(reservationToHandle(request, "受理", KRO, value)),
  acceptBusinessAppoint: ({ no }, request) => accept(reservationToHandle(request, "受理", BUSINESS, no)),

  rejectReasonReservation: ({ id, rejectReason }, request) => reject(reservationToHandle(request, "拒绝", KRO, id), rejectReason),
  refuseBusinessAppoint: ({ no, rejectReason }, request) => reject(reservationToHandle(request, "拒绝", BUSINESS, no), rejectReason),

  deleteReservation: ({ value }, request) => remove(reservationToHandle(request, "删除", KRO, value)),
  deleteBusinessAppoint: ({ no }, request) => remove(reservationToHandle(request, "删除", BUSINESS, no)),

  /** Opening the list also marks the message centre's reminders of reservations as read. */
  readNewReservations(_sent, { state, adviser }) {
    state.readReceipts.push({ adviserId: adviser.id, remindType: enumType.MessageType.RESERVATION_REMIND, time: Date.now() });
  },
});

/** Returns a filter for a query. Missing fields match every reservation. */
function matchesQuery({ customerId, category, productId, productNo, status, isAll, ym }: Sent<ReservationQuery>, state: State) {
  const month = String(isAll) === "0" ? ym || compactMonth(Date.now()) : undefined;
  const conditions: [expected: unknown, read: (reservation: Reservation) => unknown][] = [
    [customerId, (reservation) => reservation.customerId],
    [category, (reservation) => reservation.category],
    [productId, (reservation) => reservation.productId],
    [productNo, (reservation) => productOf(reservation, state).no],
    [status, overallStatusOf],
    [month, ({ signDate, createTime }) => compactMonth(signDate ?? createTime)],
  ];
  const active = conditions.filter(([value]) => value !== undefined && value !== null);
  return (reservation: Reservation) => active.every(([value, read]) => String(value) === String(read(reservation)));
}

/** Returns a month as "YYYYMM", the format of the query. */
const compactMonth = (time: number) => monthOf(time).replace("-", "");
