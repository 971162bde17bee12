export interface BankCard {
  id: number;
  accountName: string;
  cardNum: string;
  /** Determined by the server from the card number. */
  bankName?: string;
  idCard?: string;
  reservedMobile?: string;
  memo?: string;
  /** 2 for a certified card, which can't be changed. */
  status?: number;
  /** A card of source 1 can't be changed in the app. */
  source?: number;
}

export interface BankCardForm extends Omit<BankCard, "id" | "bankName" | "status" | "source"> {
  /** The customer's id. */
  refObj: number | string;
}
