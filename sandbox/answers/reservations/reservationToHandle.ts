import { enumType } from "@/common/enumType";
import { refuse } from "../../platform/Refusal";
import type { RequestContext } from "../../platform/RequestContext";
import type { Reservation } from "../../seed/reservations";
import { ownReservation } from "../../selectors/reservations";

const { UNTREATED, PROCESSING, WAITING_FOR_SIGN, APPOINT_FAIL } = enumType.invest.statusEnum;
const { INSURANCE } = enumType.reservationType.reservationCategory;

/** The steps that advisers can take, and the states of a reservation that allow them. */
const steps: Readonly<Record<"受理" | "修改" | "拒绝" | "删除" | "上传资料", readonly number[]>> = {
  受理: [UNTREATED],
  修改: [UNTREATED],
  拒绝: [UNTREATED, PROCESSING],
  删除: [APPOINT_FAIL],
  上传资料: [WAITING_FOR_SIGN],
};

/**
 * Finds one of the adviser's reservations by the id that its service uses. Refuses the request if the reservation's
 * state doesn't allow the step.
 */
export function reservationToHandle(
  { state, adviser }: RequestContext,
  step: keyof typeof steps,
  category: number,
  id: unknown,
): Reservation {
  const reservation = ownReservation(state, adviser.id, category, id) ?? refuse("预约单不存在或已不在您的名下");
  const { status } = reservation;
  // Only the insurer can refuse an insurance that was accepted.
  const isAccepted = step === "拒绝" && category === INSURANCE && status !== UNTREATED;
  if (isAccepted || !steps[step].includes(status)) refuse(`该预约单的状态是“${enumType.invest.status[status]}”，不能${step}`);
  return reservation;
}
