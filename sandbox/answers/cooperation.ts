import type { cooperation as calls } from "@/net/calls/cooperation";
import type { CooperatingAdviser } from "@/net/records/CooperatingAdviser";
import { dateTimeText } from "../dates";
import { refuse } from "../platform/Refusal";
import type { RequestContext } from "../platform/RequestContext";
import type { Adviser } from "../seed/advisers";
import { partnerSignAmount, investmentsOf, partnersOf } from "../selectors/partners";
import { answersFor } from "./answersFor";
import { disclosedRecord } from "./reservations/reservationRecord";

export const cooperation = answersFor<typeof calls>({
  /** The newest partner is first. */
  getMyIfaReservation(_sent, request) {
    const partners = partnersOf(request.state, request.adviser).toSorted((a, b) => b.cooperation!.since - a.cooperation!.since);
    return request.listPage(partners.map((partner) => partnerRecord(partner, request)));
  },

  getMyIfaDetail({ value }, request) {
    const partner = ownPartner(value, request);
    return { ...partnerRecord(partner, request), sourceStr: "合作邀请", cooperationDate: dateTimeText(partner.cooperation!.since) };
  },

  myIfaReservationDetail({ value }, request) {
    const { state } = request;
    return request.rowsPage(investmentsOf(state, ownPartner(value, request)).map((reservation) => disclosedRecord(reservation, state)));
  },
});

const ownPartner = (id: unknown, { state, adviser }: RequestContext): Adviser =>
  partnersOf(state, adviser).find((partner) => partner.id === Number(id)) ?? refuse("该咨询顾问未与您合作");

function partnerRecord(partner: Adviser, request: RequestContext): CooperatingAdviser {
  const { id, name, mobile, picture } = partner;
  return { id, name, mobile, pictureUrl: request.picture(picture), totalSignAmount: partnerSignAmount(request.state, partner) };
}
