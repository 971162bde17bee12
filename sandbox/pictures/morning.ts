import { seededRandom } from "../seed/random";
import { landscape } from "./landscape";
import type { Picture } from "./Picture";
import { disc } from "./shapes";
import { svgPicture } from "./svgPicture";

const terrain = { width: 500, height: 227, floor: 124 };
const sun = { x: 390, y: 42, radius: 48 };

/** The picture behind the calendar of the morning paper. The calendar's sheet hides the lower half. */
export function morning(title: string): Picture {
  const { drawing } = landscape({ ...terrain, glow: sun }, seededRandom(`morning ${title}`));
  return svgPicture({ width: 750, height: 340 }, drawing + disc("gold", sun.x, sun.y, 24), terrain);
}
