import type { Customer } from "@/net/records/Customer";
import { closingFields, type FormField, formRow } from "../customerForm/formRows";

/** Returns the rows of the tab "客户详情": the fields of the forms except the bank account, and how the customer registered. */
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
  // The platform may send an unknown amount as "0" or "0.00".
  const isKnown = (value: unknown) => Boolean(value) && Number(value) !== 0;
  return rows.map(({ name = "", value, unit = "" }) => ({ name, text: isKnown(value) ? `${value}${unit}` : "暂无" }));
}
