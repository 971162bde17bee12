import { enumType } from "@/common/enumType";
import { refuse } from "../platform/Refusal";
import type { State } from "../seed";
import type { Reservation } from "../seed/reservations";

const { INSURANCE } = enumType.reservationType.reservationCategory;
const { UNTREATED, PROCESSING, WAITING_FOR_SIGN, SIGNED, APPOINT_FAIL } = enumType.invest.statusEnum;

/** Puts a customer's wish on the adviser's list, where nobody has treated it yet. */
export function addReservation(
  { reservations }: State,
  wish: Omit<Reservation, "id" | "no" | "serviceId" | "status" | "createTime">,
): void {
  // Insurances have a range of their own.
  const ofService = reservations.filter(({ category }) => (category === INSURANCE) === (wish.category === INSURANCE));
  const id = nextFree(reservations, "id");
  reservations.push({
    ...wish,
    id,
    no: `YY${id}`,
    serviceId: nextFree(ofService, "serviceId"),
    status: UNTREATED,
    createTime: Date.now(),
  });
}

const nextFree = (taken: Reservation[], key: "id" | "serviceId") => Math.max(...taken.map((reservation) => reservation[key])) + 1;

export const accept = (reservation: Reservation): void => void (reservation.status = PROCESSING);

/** Insurances are refused without a reason. */
export function reject(reservation: Reservation, rejectReason?: string): void {
  if (reservation.category !== INSURANCE && !rejectReason) refuse("请填写拒绝原因");
  Object.assign(reservation, { status: APPOINT_FAIL, rejectReason });
}

export const remove = (reservation: Reservation): void => void (reservation.deleted = true);

/** Makes it a contract, today and for the amount that was reserved. */
export function sign(reservation: Reservation): void {
  Object.assign(reservation, { status: SIGNED, signDate: Date.now(), signAmount: reservation.reservationAmount });
}

/** The order has been filled in: from now on the insurance waits for its signature. */
export function takeOrder(reservation: Reservation, names: Pick<Reservation, "ownerName" | "insuredName">): void {
  Object.assign(reservation, names, { status: WAITING_FOR_SIGN });
}

/** The underwriter has got what was missing. */
export function passUnderwriting(reservation: Reservation): void {
  delete reservation.underwritingFailed;
}
