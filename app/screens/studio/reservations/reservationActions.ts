/*
 * Gives callers the same three steps for every kind of reservation and hides which service runs
 * them. `reservationActions` picks one of three tables by category, and the chosen step turns the
 * reservation and the signed-in user into the arguments of its api call. Investments are found by
 * an id, orders by their number and insurances by a reservation id, the latter two together with
 * the user's `entId`.
 */
import { api, enumType } from "@/common";
import type { User } from "@/common/User";
import type { AnyReply } from "@/net/normalizeReply";
import type { ReadReservation } from "@/net/records/Reservation";

const { BUSINESS, INSURANCE } = enumType.reservationType.reservationCategory;

type Step = (reservation: ReadReservation, user: User, rejectReason?: string) => Promise<AnyReply>;

/**
 * The shared signature lets a caller pass the user and a reason without knowing the category;
 * steps ignore what their service doesn't take.
 */
interface ReservationActions {
  accept: Step;
  reject: Step;
  remove: Step;
}

/** Returns the error for a reservation without the id that its service requires. */
const failWithoutId = async (): Promise<AnyReply> => ({ success: false, msg: "预约单id为空" });

const investments: ReservationActions = {
  accept: ({ otherInfo }) => (otherInfo?.kroId ? api.acceptBespeak({ value: otherInfo.kroId }) : failWithoutId()),
  reject: ({ otherInfo }, _user, rejectReason = "") =>
    otherInfo?.kroId ? api.rejectReasonReservation({ id: otherInfo.kroId, rejectReason }) : failWithoutId(),
  remove({ otherInfo, id }) {
    // `id` counts only if `otherInfo` is absent: `{ id: 5 }` deletes 5, but `{ id: 5, otherInfo:
    // {} }` fails without a call.
    const value = otherInfo ? otherInfo.kroId : id;
    return value ? api.deleteReservation({ value }) : failWithoutId();
  },
};

const orderOf = ({ no = "" }: ReadReservation, { entId, id: userId }: User) => ({ no, entId, userId });

const orders: ReservationActions = {
  accept: (order, user) => api.acceptBusinessAppoint(orderOf(order, user)),
  reject: (order, user, rejectReason = "") => api.refuseBusinessAppoint({ ...orderOf(order, user), rejectReason }),
  remove: (order, user) => api.deleteBusinessAppoint(orderOf(order, user)),
};

/** Returns the reservation's id in the insurance service. */
export const insuranceIdOf = ({ otherInfo }: ReadReservation) => otherInfo?.id ?? "";

const insuranceOf = (insurance: ReadReservation, { entId }: User) => ({ entId, reservationId: insuranceIdOf(insurance) });

const insurances: ReservationActions = {
  accept: (insurance, user) => api.insReservationHandle({ ...insuranceOf(insurance, user), state: true }),
  // Accepting and rejecting share one call and differ in `state`; the reason is dropped.
  reject: (insurance, user) => api.insReservationHandle({ ...insuranceOf(insurance, user), state: false }),
  remove: (insurance, user) => api.insReservationDelete(insuranceOf(insurance, user)),
};

/** Returns the calls of the service that handles the reservation. Everything except orders and insurances is an investment. */
export function reservationActions({ category }: ReadReservation): ReservationActions {
  if (category === BUSINESS) return orders;
  return category === INSURANCE ? insurances : investments;
}
