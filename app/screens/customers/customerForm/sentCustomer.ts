import type { CustomerForm } from "@/net/records/Customer";
import { IDENTITY_CARD } from "./identityLock";

/** A field that nobody fills in goes as null. */
export const emptyCustomer: CustomerForm = {
  name: null,
  mobile: null,
  source: null,
  gender: null,
  email: null,
  contactTime: null,
  birthday: null,
  birthdayRemindDate: null,
  investAmount: null,
  intention: null,
  investmentPreference: null,
  documentNoType: null,
  documentNoTypeStr: null,
  documentNo: null,
  province: null,
  city: null,
  address: null,
  age: null,
  profession: null,
  bank: null,
  bankAcount: null,
  hobby: null,
  appMemo: null,
};

/** A new customer as the server takes one: names of areas and sources it knows itself. */
export function newCustomer(form: CustomerForm): CustomerForm {
  const { areaStr: _area, sourceStr: _source, ...fields } = form;
  return { ...fields, documentNoType: form.documentNo ? IDENTITY_CARD : null };
}

/** All of the record goes back, changed or not. */
export function changedCustomer<Form extends CustomerForm>(form: Form): Form {
  return { ...form, sourceStr: "", documentNoType: form.documentNo ? form.documentNoType || IDENTITY_CARD : null };
}
