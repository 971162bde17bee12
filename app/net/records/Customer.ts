import type { DateValue } from "./DateValue";

/**
 * A customer in the adviser's book. The detail carries nearly every field, a list row a handful of them.
 * A field that ends in "Str" is the display text of the code beside it.
 */
export interface Customer {
  id: number;
  /** The customer's own account on the platform: sign-ups, asset plans and evaluations hang on it. */
  investorId?: number;
  /** Empty until the customer has given a real name. */
  name: string;
  mobile?: string;
  pictureUrl?: string;
  /** 0 male, 1 female. */
  gender?: number;
  genderStr?: string;
  age?: number;
  /** Read as epoch milliseconds, written as "YYYY-MM-DD". */
  birthday?: DateValue;
  /** "MM-DD". */
  birthdayRemindDate?: string;
  email?: string;
  /** Six-digit area codes. */
  province?: string;
  city?: string;
  /** The names of province and city, joined by one blank. */
  areaStr?: string;
  address?: string;
  profession?: string;
  hobby?: string;
  contactTime?: number;
  contactTimeStr?: string;

  /** 1 identity card, 2 passport, … 99 other; see `idcard`. */
  documentNoType?: number;
  documentNoTypeStr?: string;
  documentNo?: string;
  /** A value of `customerAuthStatus`. */
  authStatus?: number;

  /** Id of one of the enterprise's customer sources. */
  source?: number;
  sourceStr?: string;
  registerSourceStr?: string;
  shareRegisterSourceStr?: string;
  shareRegisterSourceTitle?: string;
  registerTime?: DateValue;
  createTime?: DateValue;

  /** What the customer can invest, in 万元. */
  investAmount?: number;
  intention?: number;
  intentionStr?: string;
  investmentPreference?: number;
  investmentPreferenceStr?: string;
  bank?: string;
  /** Spelt so by the server. */
  bankAcount?: string;
  appMemo?: string;

  /** Empty or "未测评" before the first evaluation. */
  riskName?: string;
  /** One bit of `customerRiskLevel`; 0 before the first evaluation. */
  riskValue?: number;
  /** A row of `type` 2 and `status` 1 may buy whatever the risk. */
  type?: number;
  status?: number;

  lastCommunicationTime?: DateValue;
  signNum?: number;
  /** In 万元. */
  signAmount?: number;
  attachmentsCount?: number;
  showBankCard?: boolean | number;
  bankCardNum?: number;
  assetsNum?: number;
  clueNum?: number;
  /** 1 when the adviser may delete the customer. */
  canDelete?: number;
}

/** What the customer forms send: a picked code goes as the text of its key, an untouched field as null. */
export type CustomerForm = { [Field in keyof Customer]?: Customer[Field] | string | null };

export interface CustomerList {
  list?: Customer[];
  totalCount?: number;
}
