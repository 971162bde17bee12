import { changes, type NoParams, type Paging, returnsList, saves, v1, v2 } from "../call";
import type { AdviserRef } from "../records/AdviserRef";
import type { ByValue, Id } from "../records/Id";
import type { Investment } from "../records/Investment";
import type { Reservation, ReservationForm } from "../records/Reservation";
import type { ReservationQuery } from "../records/ReservationQuery";
import type { ReservationSummary } from "../records/ReservationSummary";
import { agendaCalls } from "./calendar";

interface InvestmentQuery extends Paging {
  customerId: Id;
  /** 0 for current investments, 1 for ended ones. */
  isOver: number | string;
}

interface SignedReservationQuery extends Paging {
  isOver: number | string;
  categoryId?: Id;
  /** "order by signAmount desc" and the like. */
  orderBy?: string;
}

interface InvestmentTotal {
  /** The sum of all investments that match the query, in 万元. */
  totalAmount?: number | string;
}

interface CustomerInvestments extends InvestmentTotal {
  reservations?: Investment[];
}

interface SignedReservations extends InvestmentTotal {
  reservationList?: Investment[];
}

/** Identifies an affairs reservation by its number and the adviser. */
type AffairsReservationRef = AdviserRef & { no: string };

/** The calls that return reservations or their sums. */
export const reservationCalls = ["getMyReservation", "getMyTeam", "getMyTeamTargetComplete", ...agendaCalls] as const;

/** The calls that return products with the amount that can still be reserved. */
const availableAmountCalls = [
  "getQuota",
  "getProductPage",
  "getProductDetail",
  "getProductDetailByOutId",
  "getRecommendProduct",
  "getNewProductList",
  "getProductDetailByProductNo",
  "getAppProductDetailTogether",
  "getAppProductDetail",
  "getProductRecommandDetail",
  "getServiceModule",
  "relatedProductList",
  "productDetailList",
  "getDetailInfo",
  "index",
] as const;

/**
 * The calls that return the reservations of all services, and those that change investment and affairs reservations.
 * Those for investment reservations take the reservation's `kroId` as the id. The calls that change insurance reservations
 * are in `insurance.ts`.
 */
export const reservations = {
  getMyReservation: returnsList(v2<ReservationQuery & Paging, Reservation[]>("rsc", "rsc.advisor.search")),
  /** Returns the numbers of current and ended investments, for one customer or for all. */
  getAdvisorHoldAndEndNum: v2<Partial<ByValue>, { hold?: number; end?: number }>("rsc", "rsc.advisor.holdAndEndNum"),
  getReservationSummary: v2<{ customerId?: Id }, ReservationSummary>("rsc", "rsc.advisor.reservationSummary"),
  getInvestRecord: v2<InvestmentQuery, CustomerInvestments>("pdc", "pdc.advisor.customerSignReservations"),
  mySignReservation: v1<SignedReservationQuery, SignedReservations>("/advisor/reservation/mySignReservation.json"),
  addReservation: saves(
    v1<ReservationForm>("/advisor/reservation/add.json"),
    "getCustomerInfo",
    ...reservationCalls,
    ...availableAmountCalls,
  ),
  updateBespeak: saves(
    v1<ReservationForm & { id: Id; status: number }>("/advisor/reservation/update.json"),
    ...reservationCalls,
    ...availableAmountCalls,
  ),
  acceptBespeak: saves(v1<ByValue>("/advisor/reservation/accept.json"), ...reservationCalls),
  rejectReasonReservation: saves(
    v1<{ id: Id; rejectReason: string }>("/advisor/reservation/rejectReservation.json"),
    ...reservationCalls,
    ...availableAmountCalls,
  ),
  deleteReservation: saves(v1<ByValue>("/advisor/reservation/delete.json"), ...reservationCalls),
  readNewReservations: changes(v1<NoParams>("/advisor/myStudio/readNewReservations.json"), "getMessageList", "listLatestMessage"),
  acceptBusinessAppoint: saves(v2<AffairsReservationRef>("lm", "lm-web.reservation.advisor-accept"), ...reservationCalls),
  refuseBusinessAppoint: saves(
    v2<AffairsReservationRef & { rejectReason: string }>("lm", "lm-web.reservation.advisor-refuse"),
    ...reservationCalls,
  ),
  deleteBusinessAppoint: saves(v2<AffairsReservationRef>("lm", "lm-web.reservation.advisor-del"), ...reservationCalls),
  modifyBusinessAppoint: saves(
    v2<AffairsReservationRef & { comments: string }>("lm", "lm-web.reservation.advisor-updatecomments"),
    ...reservationCalls,
  ),
};
