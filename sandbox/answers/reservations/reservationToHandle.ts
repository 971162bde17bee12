import { enumType } from "@/common/enumType";
import { ownReservation } from "../../figures/reservations";
import { refuse } from "../../platform/Refusal";
import type { RequestContext } from "../../platform/RequestContext";
import type { Reservation } from "../../seed/reservations";

const { UNTREATED, PROCESSING, WAITING_FOR_SIGN, APPOINT_FAIL } = enumType.invest.statusEnum;
const { INSURANCE } = enumType.reservationType.reservationCategory;

/** What an adviser can do with a reservation, and in which states. */
const steps: Readonly<Record<"受理" | "修改" | "拒绝" | "删除" | "上传资料", readonly number[]>> = {
  受理: [UNTREATED],
  修改: [UNTREATED],
  拒绝: [UNTREATED, PROCESSING],
  删除: [APPOINT_FAIL],
  上传资料: [WAITING_FOR_SIGN],
};

/** One of the adviser's own, by the name that its service gives it, if the step can be taken now. */
export function reservationToHandle(
  { state, adviser }: RequestContext,
  step: keyof typeof steps,
  category: number,
  name: unknown,
): Reservation {
  const reservation = ownReservation(state, adviser.id, category, name) ?? refuse("预约单不存在或已不在您的名下");
  const { status } = reservation;
  // An insurance that was accepted is the insurer's.
  const isTaken = step === "拒绝" && category === INSURANCE && status !== UNTREATED;
  if (isTaken || !steps[step].includes(status)) refuse(`该预约单的状态是“${enumType.invest.status[status]}”，不能${step}`);
  return reservation;
}
