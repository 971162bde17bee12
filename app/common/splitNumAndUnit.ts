import { asString } from "./outsideValues";

/** Splits "84.25万元" into its number and its unit. Returns undefined if the text doesn't begin with a number. */
export function splitNumAndUnit(text: unknown): { number: string; unit: string } | undefined {
  const [, number, unit] = /^([\d.]+)(.*)$/s.exec(asString(text) ?? "") ?? [];
  return number === undefined ? undefined : { number, unit: unit! };
}
