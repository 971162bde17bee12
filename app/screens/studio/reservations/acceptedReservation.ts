import { enumType } from "@/common";
import type { Reservation } from "@/net/records/Reservation";

const { reservationCategory, insReservationStatus } = enumType.reservationType;
const { status, statusEnum, businessStatusEnum } = enumType.invest;

/** The status of an accepted reservation, by category. Reservations of all other categories are investments. */
const acceptedStatuses: Readonly<Record<number, number>> = {
  [reservationCategory.BUSINESS]: businessStatusEnum.ACCEPTING,
  [reservationCategory.INSURANCE]: insReservationStatus.RESERVATION_ADVISOR_ACCEPT,
};

/** Returns the reservation as it is once the adviser has accepted it. */
export const acceptedReservation = (reservation: Reservation): Reservation => ({
  ...reservation,
  businessStatus: acceptedStatuses[reservation.category ?? Number.NaN] ?? statusEnum.PROCESSING,
  businessStatusName: status[statusEnum.PROCESSING],
});
