import { Card, HSpaceing } from "@/uiKit";
import { asTextOrNumber } from "./asTextOrNumber";

interface Props<Facts> {
  facts: Facts;
  /** The labels of the fields to show, in this order. */
  names: Partial<Record<keyof Facts, string>>;
}

/** Shows fields of a record with their labels. A field without a value shows only its label. */
export function FactCard<Facts extends object>({ facts, names }: Props<Facts>) {
  const rows = (Object.keys(names) as (keyof Facts)[]).map((field) => ({ name: names[field], value: asTextOrNumber(facts[field]) }));
  return (
    <>
      {HSpaceing}
      <Card type="info" data={{ data: rows }} />
    </>
  );
}
