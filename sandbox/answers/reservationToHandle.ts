import { enumType } from "@/common/enumType";
import type { AnswerRequest } from "../platform/AnswerRequest";
import { refuse } from "../platform/Refusal";
import type { Reservation } from "../seed/reservations";

const { UNTREATED, PROCESSING, APPOINT_FAIL } = enumType.invest.statusEnum;
const { BUSINESS, INSURANCE } = enumType.reservationType.reservationCategory;

/** What an adviser can do with a reservation, and in which states. */
const steps: Readonly<Record<"受理" | "修改" | "拒绝" | "删除", readonly number[]>> = {
  受理: [UNTREATED],
  修改: [UNTREATED],
  拒绝: [UNTREATED, PROCESSING],
  删除: [APPOINT_FAIL],
};

/** One of the adviser's own, by the name that its service gives it, if the step can be taken now. */
export function reservationToHandle(
  { state, adviser }: AnswerRequest,
  step: keyof typeof steps,
  category: number,
  name: unknown,
): Reservation {
  const nameOf = ({ no, serviceId }: Reservation) => (category === BUSINESS ? no : String(serviceId));
  const reservation =
    state.reservations.find(
      (one) => one.adviserId === adviser.id && one.category === category && nameOf(one) === String(name) && !one.deleted,
    ) ?? refuse("预约单不存在或已不在您的名下");
  const { status } = reservation;
  // An insurance that was accepted is the insurer's.
  const isTaken = step === "拒绝" && category === INSURANCE && status !== UNTREATED;
  if (isTaken || !steps[step].includes(status)) refuse(`该预约单的状态是“${enumType.invest.status[status]}”，不能${step}`);
  return reservation;
}
