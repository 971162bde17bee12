/** Options that depend on who sees the reservation. */
export interface AppointMode {
  /**
   * The reservation belongs to a cooperating adviser. Its record has customer, product and status in other fields, and there
   * are no actions.
   */
  isDisclosure?: boolean;
  /** Shows the signed amount in yuan, and the reserved amount in the reservation's `currentUnit`. */
  isInvatations?: boolean;
  /** Shows the files of signed investments, too. */
  showAttachment?: boolean;
  /** The adviser works independently. There are no actions, because the enterprise handles the reservations. */
  independent?: boolean;
}
