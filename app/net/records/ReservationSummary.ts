/** The number and the amount of signed reservations of each service. Amounts are shown unchanged. */
export interface ReservationSummary {
  kroReservationNum?: number;
  kroSignAmount?: number | string;
  insReservationNum?: number;
  insSignAmount?: number | string;
  lmReservationNum?: number;
  lmSignAmount?: number | string;
}
