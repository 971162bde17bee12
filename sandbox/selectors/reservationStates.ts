import { enumType } from "@/common/enumType";
import type { Reservation } from "../seed/reservations";

const { UNTREATED, PROCESSING, WAITING_FOR_SIGN, SIGNED, APPOINT_FAIL } = enumType.invest.statusEnum;
const { BUSINESS, INSURANCE } = enumType.reservationType.reservationCategory;
const affairs = enumType.invest.businessStatusEnum;
const { RESERVATION_ADVISOR_INIT, RESERVATION_ADVISOR_ACCEPT, RESERVATION_ADVISOR_SUCCESS, RESERVATION_ADVISOR_FAIL } =
  enumType.reservationType.insReservationStatus;
const { POLICY_UNDERWRITING_SUCCESS, POLICY_UNDERWRITING_FAIL, POLICY_UNDERWRITE_SUCCESS } = enumType.reservationType.insPolicyStatus;

/** Returns the status that lists show and filter by: 1 open, 3 signed, -1 refused. */
export function overallStatusOf({ status }: Reservation): number {
  if (status === APPOINT_FAIL) return APPOINT_FAIL;
  return status < SIGNED ? PROCESSING : SIGNED;
}

export const isOpen = (reservation: Reservation): boolean => overallStatusOf(reservation) === PROCESSING;

/** Status codes of the services for affairs and insurance. The service for investments uses `statusEnum` itself. */
const ownStatuses: Readonly<Record<number, Readonly<Record<number, number>>>> = {
  [BUSINESS]: {
    [UNTREATED]: affairs.TOBEACCEPTED,
    [PROCESSING]: affairs.ACCEPTING,
    [WAITING_FOR_SIGN]: affairs.AUDITED,
    [SIGNED]: affairs.SIGNED,
    [APPOINT_FAIL]: affairs.FAILED,
  },
  [INSURANCE]: {
    [UNTREATED]: RESERVATION_ADVISOR_INIT,
    [PROCESSING]: RESERVATION_ADVISOR_ACCEPT,
    [WAITING_FOR_SIGN]: RESERVATION_ADVISOR_ACCEPT,
    [SIGNED]: RESERVATION_ADVISOR_SUCCESS,
    [APPOINT_FAIL]: RESERVATION_ADVISOR_FAIL,
  },
};

/** The state of an insurance policy, by the reservation's status. The policy exists only after the order. */
const policyStates: Readonly<Record<number, string>> = {
  [WAITING_FOR_SIGN]: POLICY_UNDERWRITING_SUCCESS,
  [SIGNED]: POLICY_UNDERWRITE_SUCCESS,
};

/** Returns the fields that describe a reservation's state in the services' records. */
export function statesOf(reservation: Reservation) {
  const { category, status } = reservation;
  const lacksFiles = status === WAITING_FOR_SIGN && reservation.underwritingFailed;
  return {
    status: overallStatusOf(reservation),
    businessStatus: ownStatuses[category]?.[status] ?? status,
    businessStatusName: lacksFiles ? "核保未通过" : enumType.invest.status[status],
    policyState: category === INSURANCE ? (lacksFiles ? POLICY_UNDERWRITING_FAIL : policyStates[status]) : undefined,
  };
}
