import type { SettingEntry } from "@/components/Setting/SettingProps";
import { asWritten } from "./asWritten";

/** Fields of a record as rows of a card, in the order of their names. Where a value is missing its name stands alone. */
export const factRows = <Facts extends object>(facts: Facts, names: Partial<Record<keyof Facts, string>>): SettingEntry[] =>
  (Object.keys(names) as (keyof Facts)[]).map((field) => ({ name: names[field], value: asWritten(facts[field]) }));
