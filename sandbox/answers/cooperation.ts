import { enumType } from "@/common/enumType";
import type { cooperation as calls } from "@/net/calls/cooperation";
import { partnersOf } from "../figures/advisers";
import { refuse } from "../platform/Refusal";
import { answersFor } from "./answersFor";
import { disclosedRecord } from "./reservationRecord";

const { KRO } = enumType.reservationType.reservationCategory;

export const cooperation = answersFor<typeof calls>({
  /** The investments of one who cooperates, newest first. */
  myIfaReservationDetail({ value }, request) {
    const { state, adviser } = request;
    const partner = partnersOf(state, adviser).find(({ id }) => id === Number(value)) ?? refuse("该咨询顾问未与您合作");
    const investments = state.reservations.filter(
      ({ adviserId, category, deleted }) => adviserId === partner.id && category === KRO && !deleted,
    );
    return request.rows(
      investments.toSorted((a, b) => b.createTime - a.createTime).map((reservation) => disclosedRecord(reservation, state)),
    );
  },
});
