/** For whom a reservation is shown. */
export interface AppointMode {
  /** It is a cooperating adviser's: its record names customer, product and state in other fields, and there is nothing to do. */
  isDisclosure?: boolean;
  /** Contracts are told in yuan. */
  isInvatations?: boolean;
  /** Signed investments show their files. */
  showAttachment?: boolean;
  /** The adviser works alone, and the enterprise handles the reservations. */
  independent?: boolean;
}
