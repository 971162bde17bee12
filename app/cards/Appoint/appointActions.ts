/*
 * Decides which buttons a reservation offers. The mode is checked first, then the category selects
 * a table, and `businessStatus` selects the actions in it. An accepted insurance is the exception,
 * as its actions depend on the state of the policy. The order within a list is the order on the
 * screen.
 */
import { enumType } from "@/common/enumType";
import type { ReadReservation } from "@/net/records/Reservation";
import type { AppointMode } from "./AppointMode";

const { reservationCategory, insReservationStatus, insPolicyStatus } = enumType.reservationType;
const { BUSINESS, INSURANCE } = reservationCategory;
const { TOBEACCEPTED, ACCEPTING, FAILED } = enumType.invest.businessStatusEnum;
const { UNTREATED, PROCESSING, APPOINT_FAIL } = enumType.invest.statusEnum;

/** The actions on a reservation, with the texts of their buttons. */
export const actionNames = {
  handleAppoint: "受理",
  modifyAppoint: "修改",
  rejectAppoint: "拒绝",
  deleteAppoint: "删除",
  improveAppointInfo: "完善预约信息",
  uploadVerifyData: "上传资料",
} as const;

export type AppointAction = keyof typeof actionNames;

/**
 * The type promises a list for every number, but a status that isn't listed gives undefined, so
 * each lookup needs its `?? []`.
 */
type ByStatus = Readonly<Record<number, readonly AppointAction[]>>;

/**
 * The accepted status is absent because `actionsOf` handles it before it looks here.
 */
const ofInsurances: ByStatus = {
  [insReservationStatus.RESERVATION_ADVISOR_INIT]: ["handleAppoint", "rejectAppoint"],
  [insReservationStatus.RESERVATION_ADVISOR_FAIL]: ["deleteAppoint"],
};
/**
 * The same actions as for investments, but under other codes: 3 is waiting for acceptance here,
 * and 0 is there.
 */
const ofOrders: ByStatus = {
  [TOBEACCEPTED]: ["handleAppoint", "modifyAppoint", "rejectAppoint"],
  [ACCEPTING]: ["rejectAppoint"],
  [FAILED]: ["deleteAppoint"],
};
const ofInvestments: ByStatus = {
  [UNTREATED]: ["handleAppoint", "modifyAppoint", "rejectAppoint"],
  [PROCESSING]: ["rejectAppoint"],
  [APPOINT_FAIL]: ["deleteAppoint"],
};

/** Returns the possible actions, from left to right. */
export function actionsOf(reservation: ReadReservation, { independent, isDisclosure }: AppointMode): readonly AppointAction[] {
  // A missing status becomes NaN, which is a key of none of the tables and so leads to no actions.
  const { category, businessStatus = Number.NaN } = reservation;
  if (independent || isDisclosure) return [];
  if (category === BUSINESS) return ofOrders[businessStatus] ?? [];
  // This also covers a missing or unknown category.
  if (category !== INSURANCE) return ofInvestments[businessStatus] ?? [];
  return businessStatus === insReservationStatus.RESERVATION_ADVISOR_ACCEPT
    ? forUnderwriting(reservation)
    : (ofInsurances[businessStatus] ?? []);
}

/** Returns the actions on an accepted insurance: first adding its order details, later uploading documents if the underwriting fails. */
function forUnderwriting({ otherInfo }: ReadReservation): readonly AppointAction[] {
  // Without readable extra data there is no button at all, whereas extra data without a
  // `policyState` asks for the details.
  if (!otherInfo) return [];
  if (!otherInfo.policyState) return ["improveAppointInfo"];
  return otherInfo.policyState === insPolicyStatus.POLICY_UNDERWRITING_FAIL ? ["uploadVerifyData"] : [];
}
