import type { Random } from "../seed/random";
import { landscape, type Terrain } from "./landscape";
import { placed } from "./shapes";

export interface Stage extends Terrain {
  /** The left edge of the motif, which is 200 wide. */
  left: number;
}

/** Draws a motif in a landscape. `ink` is the colour for words on it. */
export function scene(motif: string, stage: Stage, random: Random, isNight = false): { drawing: string; ink: string } {
  const { floor, left } = stage;
  const { drawing, ink } = landscape({ ...stage, glow: { x: left + 100, y: floor - 84, radius: 104 } }, random, isNight);
  const shadow = `<ellipse cx="${left + 100}" cy="${floor + 1}" rx="92" ry="6" fill="#26365a" fill-opacity=".16"/>`;
  return { drawing: drawing + shadow + placed(motif, left, floor - 180), ink };
}
