import { textOf } from "@/common/textOf";

/** Splits "84.25万元" into its number and its unit. The server's amounts begin with their number. */
export function splitNumAndUnit(text: unknown): { number: string; unit: string } | undefined {
  const number = /\d+(\.\d+)?/.exec(textOf(text) ?? "")?.[0];
  return number === undefined ? undefined : { number, unit: textOf(text)!.slice(number.length) };
}
