/*
 * Reduces the status codes to three phases, on which the figures and rows of the card depend.
 */
import { enumType } from "@/common/enumType";
import { byCode } from "@/common/enumType/byCode";
import type { InvestmentStatus } from "@/common/enumType/reservations";
import type { Reservation } from "@/net/records/Reservation";
import type { AppointMode } from "./AppointMode";

const { UNTREATED, PROCESSING, WAITING_FOR_SIGN, SIGNED, REPAYING, ENDED, APPOINT_FAIL } = enumType.invest.statusEnum;

type Phase = "open" | "signed" | "refused";

/**
 * Typed by status, so a new `InvestmentStatus` needs a phase here before this compiles.
 */
const phases = byCode<Record<InvestmentStatus, Phase>>({
  [UNTREATED]: "open",
  [PROCESSING]: "open",
  [WAITING_FOR_SIGN]: "open",
  [SIGNED]: "signed",
  [REPAYING]: "signed",
  [ENDED]: "signed",
  [APPOINT_FAIL]: "refused",
});

/** Returns the phase of an investment or an affairs order, or undefined for an unknown status. */
export function phaseOf({ category, status, businessStatus }: Reservation, { isDisclosure }: AppointMode): Phase | undefined {
  // Orders and disclosed reservations are judged by `status`, others by `businessStatus`. An order
  // with `status` 3 and `businessStatus` 6 is therefore signed.
  const usesStatus = isDisclosure || category === enumType.reservationType.reservationCategory.BUSINESS;
  return phases[(usesStatus ? status : businessStatus) ?? Number.NaN];
}
