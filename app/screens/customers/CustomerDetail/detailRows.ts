import type { Customer } from "@/net/records/Customer";
import { closingFields, type FormField, formRow } from "../customerForm/formRows";

/** All that the adviser knows of the person: what the forms ask for, but for the bank, and how the customer came. */
export function detailRows(customer: Customer): { name: string; text: string }[] {
  const formRowsOf = (...fields: FormField[]) => fields.map((field) => formRow(field, customer));
  const rows = [
    ...formRowsOf("name", "mobile", "source"),
    { name: "注册来源", value: customer.registerSourceStr },
    { name: "分享注册来源", value: customer.shareRegisterSourceStr },
    { name: "注册来源标题", value: customer.shareRegisterSourceTitle },
    ...formRowsOf("city", "gender", "documentNoType", "documentNo", "email"),
    ...formRowsOf(...closingFields.filter((field) => field !== "bank" && field !== "bankAcount")),
    { name: "备注", value: customer.appMemo },
  ];
  // The platform may write an amount that isn't known as "0" or "0.00".
  const isKnown = (value: unknown) => Boolean(value) && Number(value) !== 0;
  return rows.map(({ name = "", value, unit = "" }) => ({ name, text: isKnown(value) ? `${value}${unit}` : "暂无" }));
}
