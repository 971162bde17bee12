import { enumType } from "@/common/enumType";
import type { State } from "../seed";
import type { Reservation } from "../seed/reservations";

const { BUSINESS } = enumType.reservationType.reservationCategory;

/** By the name that its service gives it: only affairs orders go by their number. */
export const ownReservation = ({ reservations }: State, adviserId: number, category: number, name: unknown): Reservation | undefined =>
  reservations.find(
    (one) =>
      one.adviserId === adviserId &&
      one.category === category &&
      String(category === BUSINESS ? one.no : one.serviceId) === String(name) &&
      !one.deleted,
  );
