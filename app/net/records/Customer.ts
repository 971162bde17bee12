import type { DateValue } from "./DateValue";

/** The data that an adviser enters about a customer. A field such as `genderStr` contains the platform's text for the code in `gender`. */
export interface CustomerProfile {
  /** Empty until the customer has given a real name. */
  name: string;
  mobile?: string;
  /** The id of one of the enterprise's customer sources. */
  source?: number;
  sourceStr?: string;
  /** Six-digit area codes. */
  province?: string;
  city?: string;
  /** The names of province and city, joined by a space. */
  areaStr?: string;
  /** 0 male, 1 female. */
  gender?: number;
  genderStr?: string;
  /** A value of `idcard`: 1 identity card, 2 passport, … 99 other. */
  documentNoType?: number;
  documentNoTypeStr?: string;
  documentNo?: string;
  email?: string;
  address?: string;
  contactTime?: number;
  contactTimeStr?: string;
  age?: number;
  /** Received as epoch milliseconds, sent as "YYYY-MM-DD". */
  birthday?: DateValue;
  /** "MM-DD". */
  birthdayRemindDate?: string;
  profession?: string;
  /** The amount that the customer can invest, in 万元. */
  investAmount?: number;
  intention?: number;
  intentionStr?: string;
  investmentPreference?: number;
  investmentPreferenceStr?: string;
  bank?: string;
  /** The spelling is the server's. */
  bankAcount?: string;
  hobby?: string;
  appMemo?: string;
}

type CustomerText = Extract<keyof CustomerProfile, `${string}Str`>;

/** The fields that the adviser can fill in. */
export type CustomerField = Exclude<keyof CustomerProfile, CustomerText>;

/** The texts that the platform adds. */
export type CustomerTexts = Record<CustomerText, string | undefined>;

/** A customer of the adviser. The detail has nearly all fields, a list row only a few. */
export interface Customer extends CustomerProfile {
  id: number;
  /** The customer's own account on the platform. Sign-ups, asset plans and evaluations refer to it. */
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
  /** One bit of `customerRiskLevel`, or 0 before the first evaluation. */
  riskValue?: number;
  /** With `type` 2 and `status` 1 the customer may buy products of any risk. */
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
  /** 1 if the adviser may delete the customer. */
  canDelete?: number;
}

/** The record that the customer forms send. Chosen codes are sent as text, untouched fields as null. */
export type CustomerForm = { [Field in keyof Customer]?: Customer[Field] | string | null };

export interface CustomerList {
  list?: Customer[];
  totalCount?: number;
}
