import { enumType } from "@/common/enumType";
import { refuse } from "../platform/Refusal";
import type { Reservation } from "../seed/reservations";

const { UNTREATED, PROCESSING, WAITING_FOR_SIGN, SIGNED, APPOINT_FAIL } = enumType.invest.statusEnum;
const { BUSINESS, INSURANCE } = enumType.reservationType.reservationCategory;
const affairs = enumType.invest.businessStatusEnum;
const { RESERVATION_ADVISOR_INIT, RESERVATION_ADVISOR_ACCEPT, RESERVATION_ADVISOR_SUCCESS, RESERVATION_ADVISOR_FAIL } =
  enumType.reservationType.insReservationStatus;
const { POLICY_UNDERWRITING_SUCCESS, POLICY_UNDERWRITING_FAIL, POLICY_UNDERWRITE_SUCCESS } = enumType.reservationType.insPolicyStatus;

/** What lists are asked for and tell: 1 open, 3 signed, -1 refused. */
export function overallStatusOf({ status }: Reservation): number {
  if (status === APPOINT_FAIL) return APPOINT_FAIL;
  return status < SIGNED ? PROCESSING : SIGNED;
}

export const isOpen = (reservation: Reservation): boolean => overallStatusOf(reservation) === PROCESSING;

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

/** What the services for affairs and insurances call the states; that for investments has no words of its own. */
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

/** An insurance has a policy from the order on. */
const policyStates: Readonly<Record<number, string>> = {
  [WAITING_FOR_SIGN]: POLICY_UNDERWRITING_SUCCESS,
  [SIGNED]: POLICY_UNDERWRITE_SUCCESS,
};

/** A reservation's state in all the forms that records tell it in. */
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

/** The order has been filled in: from now on the insurance waits for its signature. */
export function takeOrder(reservation: Reservation, names: Pick<Reservation, "ownerName" | "insuredName">): void {
  Object.assign(reservation, names, { status: WAITING_FOR_SIGN });
}

/** The underwriter has got what was missing. */
export function passUnderwriting(reservation: Reservation): void {
  delete reservation.underwritingFailed;
}
