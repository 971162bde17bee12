import type { FigureLine } from "./FigureLines";

/** What was signed. An amount in other currencies stands below what it comes to in yuan. */
export function signedLine(name: string, value: string, foreign: string): FigureLine {
  const isForeign = foreign !== value && Number(foreign) !== 0;
  return isForeign ? { name, value: `折合${value}`, subValue: foreign } : { name, value };
}
