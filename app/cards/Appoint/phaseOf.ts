import { enumType } from "@/common/enumType";
import type { Reservation } from "@/net/records/Reservation";
import type { AppointMode } from "./AppointMode";

const { UNTREATED, PROCESSING, WAITING_FOR_SIGN, SIGNED, REPAYING, ENDED, APPOINT_FAIL } = enumType.invest.statusEnum;

type Phase = "open" | "signed" | "refused";

const phases: Readonly<Record<number, Phase>> = {
  [UNTREATED]: "open",
  [PROCESSING]: "open",
  [WAITING_FOR_SIGN]: "open",
  [SIGNED]: "signed",
  [REPAYING]: "signed",
  [ENDED]: "signed",
  [APPOINT_FAIL]: "refused",
};

/** How far an investment or an affairs order has come. Nothing is known of one in any other state. */
export function phaseOf({ category, status, businessStatus }: Reservation, { isDisclosure }: AppointMode): Phase | undefined {
  const isInStatus = isDisclosure || category === enumType.reservationType.reservationCategory.BUSINESS;
  return phases[(isInStatus ? status : businessStatus) ?? Number.NaN];
}
