import { Card, HSpaceing } from "@/uiKit";
import { asTextOrNumber } from "./asTextOrNumber";

interface Props<Facts> {
  facts: Facts;
  /** The fields that show, in this order. */
  names: Partial<Record<keyof Facts, string>>;
}

/** Fields of a record by their names. Where a value is missing its name stands alone. */
export function FactCard<Facts extends object>({ facts, names }: Props<Facts>) {
  const rows = (Object.keys(names) as (keyof Facts)[]).map((field) => ({ name: names[field], value: asTextOrNumber(facts[field]) }));
  return (
    <>
      {HSpaceing}
      <Card type="info" data={{ data: rows }} />
    </>
  );
}
