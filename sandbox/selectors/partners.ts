import { enumType } from "@/common/enumType";
import type { State } from "../seed";
import type { Adviser } from "../seed/advisers";
import type { Reservation } from "../seed/reservations";
import { byService, signedReservations, signTotal } from "./signings";

const { KRO } = enumType.reservationType.reservationCategory;

/** Returns the advisers who cooperate with an adviser. Those who wait for approval are included, refused ones aren't. */
export const partnersOf = ({ advisers }: State, { id }: Pick<Adviser, "id">): Adviser[] =>
  advisers.filter(({ cooperation, status }) => cooperation?.adviserId === id && status !== enumType.independentAdviserStatus.FAILED);

/** Returns the investments reserved by a partner's customers, newest first. */
export const investmentsOf = ({ reservations }: State, partner: Adviser): Reservation[] =>
  reservations
    .filter(({ adviserId, category, deleted }) => adviserId === partner.id && category === KRO && !deleted)
    .toSorted((a, b) => b.createTime - a.createTime);

/** Returns the signed amount of the partner's investments, in 万元. */
export const partnerSignAmount = (state: State, { id: adviserId }: Pick<Adviser, "id">): number =>
  signTotal(byService(signedReservations(state, { adviserId })).investments).signAmount;
