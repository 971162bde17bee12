/** Options that depend on who sees the reservation. */
export interface AppointMode {
  /**
   * The reservation belongs to a cooperating adviser. Its record has customer, product and status in other fields, and there
   * are no actions.
   */
  isDisclosure?: boolean;
  /** The record comes from the list of an invited partner. There, the signed amount is in yuan, and the reserved one in `currentUnit`. */
  isInvatations?: boolean;
  /** Shows the files of signed investments, too. */
  showAttachment?: boolean;
  /** The adviser isn't employed by the enterprise, and can only look at the reservations. */
  independent?: boolean;
}
