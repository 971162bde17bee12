import type { CustomerForm } from "@/net/records/Customer";
import { formFields } from "./formRows";
import { IDENTITY_CARD } from "./identityLock";

/** A field that nobody fills in goes as null. */
export const emptyCustomer: CustomerForm = Object.fromEntries(
  [...formFields, "province", "documentNoTypeStr", "appMemo"].map((field) => [field, null]),
);

/** A new customer as the server takes one: names of areas and sources it knows itself. */
export function newCustomer(form: CustomerForm): CustomerForm {
  const { areaStr: _area, sourceStr: _source, ...fields } = form;
  return { ...fields, documentNoType: form.documentNo ? IDENTITY_CARD : null };
}

/** All of the record goes back, changed or not. */
export function changedCustomer<Form extends CustomerForm>(form: Form): Form {
  return { ...form, sourceStr: "", documentNoType: form.documentNo ? form.documentNoType || IDENTITY_CARD : null };
}
