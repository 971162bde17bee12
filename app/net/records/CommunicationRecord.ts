export interface CommunicationRecord {
  id: number;
  /** Missing if the talk was with a visitor who isn't a customer yet. */
  customerId?: number;
  /** Only in list rows. May be empty. */
  customerName?: string;
  /** In epoch milliseconds, like `remindTime`. */
  communicationTime?: number | null;
  remindTime?: number | null;
  communicationContent: string;
  /** 1 if the adviser has entered it in the app, 2 for any other origin. */
  source?: number;
}

export interface NewCommunicationRecord extends Pick<CommunicationRecord, "communicationTime" | "remindTime" | "communicationContent"> {
  customerId: number;
}
