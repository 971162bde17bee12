import { returnsList, type Paging, v1 } from "../call";
import type { CooperatingAdviser } from "../records/CooperatingAdviser";
import type { ByValue } from "../records/Id";
import type { Reservation } from "../records/Reservation";

/** External advisers who bring business to the signed-in adviser. */
export const cooperation = {
  getMyIfaReservation: v1<Paging, { list?: CooperatingAdviser[]; totalCount?: number }>("/advisor/myIfaReservation.json"),
  myIfaReservationDetail: returnsList(v1<ByValue & Paging, Reservation[]>("/advisor/myIfaReservationDetail.json")),
  getMyIfaDetail: v1<ByValue, CooperatingAdviser>("/advisor/myIfaDetail.json"),
};
