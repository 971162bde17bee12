import { asString } from "./asString";

/** Splits "84.25万元" into its number and its unit. What doesn't begin with a number is no amount. */
export function splitNumAndUnit(text: unknown): { number: string; unit: string } | undefined {
  const [, number, unit] = /^([\d.]+)(.*)$/s.exec(asString(text) ?? "") ?? [];
  return number === undefined ? undefined : { number, unit: unit! };
}
