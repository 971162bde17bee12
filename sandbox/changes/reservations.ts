import { enumType } from "@/common/enumType";
import { refuse } from "../platform/Refusal";
import type { State } from "../seed";
import type { Reservation } from "../seed/reservations";

const { INSURANCE } = enumType.reservationType.reservationCategory;
const { UNTREATED, PROCESSING, WAITING_FOR_SIGN, SIGNED, APPOINT_FAIL } = enumType.invest.statusEnum;

/** Adds an untreated reservation to the adviser's list. */
export function addReservation(
  { reservations }: State,
  fields: Omit<Reservation, "id" | "no" | "serviceId" | "status" | "createTime">,
): void {
  // The service for insurance counts its ids separately.
  const ofService = reservations.filter(({ category }) => (category === INSURANCE) === (fields.category === INSURANCE));
  const id = nextFree(reservations, "id");
  reservations.push({
    ...fields,
    id,
    no: `YY${id}`,
    serviceId: nextFree(ofService, "serviceId"),
    status: UNTREATED,
    createTime: Date.now(),
  });
}

const nextFree = (taken: Reservation[], key: "id" | "serviceId") => Math.max(...taken.map((reservation) => reservation[key])) + 1;

export const accept = (reservation: Reservation): void => void (reservation.status = PROCESSING);

/** A reason is required, except for insurance. */
export function reject(reservation: Reservation, rejectReason?: string): void {
  if (reservation.category !== INSURANCE && !rejectReason) refuse("请填写拒绝原因");
  Object.assign(reservation, { status: APPOINT_FAIL, rejectReason });
}

export const remove = (reservation: Reservation): void => void (reservation.deleted = true);

/** Signs the contract today, for the reserved amount. */
export function sign(reservation: Reservation): void {
  Object.assign(reservation, { status: SIGNED, signDate: Date.now(), signAmount: reservation.reservationAmount });
}

/** Records that the insurance order was filled in. The reservation then waits for its signature. */
export function submitOrder(reservation: Reservation, names: Pick<Reservation, "ownerName" | "insuredName">): void {
  Object.assign(reservation, names, { status: WAITING_FOR_SIGN });
}

/** Records that the underwriter has received the missing files. */
export function completeUnderwriting(reservation: Reservation): void {
  delete reservation.underwritingFailed;
}
