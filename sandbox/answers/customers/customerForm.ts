import type { CustomerField } from "@/net/records/Customer";
import type { Customer } from "../../seed/customers";

const texts = [
  "name",
  "mobile",
  "email",
  "province",
  "city",
  "address",
  "profession",
  "hobby",
  "documentNo",
  "bank",
  "bankAcount",
  "appMemo",
  "birthdayRemindDate",
] as const;
const codes = ["gender", "age", "contactTime", "documentNoType", "source", "investAmount", "intention", "investmentPreference"] as const;

type FormFields = { [Field in CustomerField]: Customer[Field] | undefined } & { name: string };

/**
 * Reads the customer's fields from a form. Codes arrive as text and are stored as numbers. The display texts and
 * counters that forms send back are ignored.
 */
export function formFields(form: Readonly<Record<string, unknown>>): FormFields {
  const read = <Name extends string, Value>(names: readonly Name[], convert: (value: unknown) => Value) =>
    Object.fromEntries(names.map((name) => [name, isFilled(form[name]) ? convert(form[name]) : undefined])) as Record<
      Name,
      Value | undefined
    >;
  const { name = "", ...others } = read(texts, String);
  return { name, ...others, ...read(codes, Number), ...read(["birthday"], timeOf) };
}

const isFilled = (value: unknown) => value !== undefined && value !== null && value !== "";

/** Parses epoch milliseconds, negative before 1970, or a day as "YYYY-MM-DD". */
const timeOf = (value: unknown) => (/^-?\d+$/.test(String(value)) ? Number(value) : new Date(`${String(value)}T00:00:00`).getTime());
