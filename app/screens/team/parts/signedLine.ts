import type { FigureLine } from "./FigureLines";

/** Returns the line for a signed amount. If it contains foreign currencies, they are shown below its total in yuan. */
export function signedLine(name: string, value: string, foreign: string): FigureLine {
  const isForeign = foreign !== value && Number(foreign) !== 0;
  return isForeign ? { name, value: `折合${value}`, subValue: foreign } : { name, value };
}
