export interface CommunicationRecord {
  id: number;
  /** Missing where the talk was with a visitor who is no customer yet. */
  customerId?: number;
  /** In list rows only; may be empty. */
  customerName?: string;
  /** Epoch milliseconds, as the next. */
  communicationTime?: number | null;
  remindTime?: number | null;
  communicationContent: string;
  /** 1 entered by the adviser in the app, 2 any other origin. */
  source?: number;
}

export interface NewCommunicationRecord extends Pick<CommunicationRecord, "communicationTime" | "remindTime" | "communicationContent"> {
  customerId: number;
}
