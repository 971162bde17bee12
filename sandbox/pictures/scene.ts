import type { Random } from "../seed/random";
import { landscape, type Terrain } from "./landscape";
import { placed } from "./shapes";

/** The size of all motifs. Each motif stands on the lower edge of this area. */
const motifSize = { width: 200, height: 180 };

export interface Stage extends Terrain {
  /** The left edge of the motif. */
  left: number;
}

/** Draws a motif in a landscape. `ink` is the colour for words on it. */
export function scene(motif: string, stage: Stage, random: Random, isNight = false): { drawing: string; ink: string } {
  const { floor, left } = stage;
  const middle = left + motifSize.width / 2;
  const { drawing, ink } = landscape({ ...stage, glow: { x: middle, y: floor - 84, radius: 104 } }, random, isNight);
  const shadow = `<ellipse cx="${middle}" cy="${floor + 1}" rx="92" ry="6" fill="#26365a" fill-opacity=".16"/>`;
  return { drawing: drawing + shadow + placed(motif, left, floor - motifSize.height), ink };
}
