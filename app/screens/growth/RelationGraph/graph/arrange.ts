import { forceCollide, forceSimulation, forceX, forceY } from "d3-force";
import type { AtlasNode } from "./AtlasNode";
import type { Point } from "./freePlace";

/** How much room each kind takes to all sides, so that its texts touch nobody's. */
const ROOM = { 0: 52, 1: 52, 2: 39 };

/** What the opened node takes in the middle. */
const MIDDLE = 52;

const GOLDEN_ANGLE = Math.PI * (3 - Math.sqrt(5));

/** Places nodes close around the middle, and says how far they reach. */
export function arrange(children: readonly AtlasNode[]): { places: Point[]; radius: number } {
  // Like the seeds of a sunflower, which is nearly right: from elsewhere it takes many times as long.
  const dots = children.map(({ type }, index) => {
    const distance = ROOM[type] * 1.3 * Math.sqrt(index + 1);
    return { room: ROOM[type], x: distance * Math.cos(index * GOLDEN_ANGLE), y: distance * Math.sin(index * GOLDEN_ANGLE) };
  });
  // Drawn harder, those at the edge of many would push the others into each other.
  const pull = 0.3 / (dots.length + 2);
  const middle = { room: MIDDLE, x: 0, y: 0, fx: 0, fy: 0 };
  forceSimulation([middle, ...dots])
    .force("apart", forceCollide<(typeof dots)[number]>(({ room }) => room).iterations(3))
    .force("x", forceX().strength(pull))
    .force("y", forceY().strength(pull))
    .stop()
    .tick(40);
  const places = dots.map(({ x, y }) => ({ x, y }));
  return { places, radius: Math.max(MIDDLE, ...dots.map(({ x, y, room }) => Math.hypot(x, y) + room)) };
}
