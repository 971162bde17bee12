/** Signed reservations by service, as number and amount; amounts are shown as they come. */
export interface ReservationSummary {
  kroReservationNum?: number;
  kroSignAmount?: number | string;
  insReservationNum?: number;
  insSignAmount?: number | string;
  lmReservationNum?: number;
  lmSignAmount?: number | string;
}
