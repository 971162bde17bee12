import type { DateValue } from "./DateValue";

/** What an adviser notes down of a customer. A field that ends in "Str" is the platform's text for the code beside it. */
export interface CustomerProfile {
  /** Empty until the customer has given a real name. */
  name: string;
  mobile?: string;
  /** Id of one of the enterprise's customer sources. */
  source?: number;
  sourceStr?: string;
  /** Six-digit area codes. */
  province?: string;
  city?: string;
  /** The names of province and city, joined by one blank. */
  areaStr?: string;
  /** 0 male, 1 female. */
  gender?: number;
  genderStr?: string;
  /** 1 identity card, 2 passport, … 99 other; see `idcard`. */
  documentNoType?: number;
  documentNoTypeStr?: string;
  documentNo?: string;
  email?: string;
  address?: string;
  contactTime?: number;
  contactTimeStr?: string;
  age?: number;
  /** Read as epoch milliseconds, written as "YYYY-MM-DD". */
  birthday?: DateValue;
  /** "MM-DD". */
  birthdayRemindDate?: string;
  profession?: string;
  /** What the customer can invest, in 万元. */
  investAmount?: number;
  intention?: number;
  intentionStr?: string;
  investmentPreference?: number;
  investmentPreferenceStr?: string;
  bank?: string;
  /** Spelt so by the server. */
  bankAcount?: string;
  hobby?: string;
  appMemo?: string;
}

type CustomerText = Extract<keyof CustomerProfile, `${string}Str`>;

/** What can be filled in. */
export type CustomerField = Exclude<keyof CustomerProfile, CustomerText>;

/** What the platform adds to it. */
export type CustomerTexts = Record<CustomerText, string | undefined>;

/** A customer in the adviser's book. The detail carries nearly every field, a list row a handful of them. */
export interface Customer extends CustomerProfile {
  id: number;
  /** The customer's own account on the platform: sign-ups, asset plans and evaluations hang on it. */
  investorId?: number;
  pictureUrl?: string;
  /** A value of `customerAuthStatus`. */
  authStatus?: number;

  registerSourceStr?: string;
  shareRegisterSourceStr?: string;
  shareRegisterSourceTitle?: string;
  registerTime?: DateValue;
  createTime?: DateValue;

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
