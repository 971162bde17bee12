import { forceCollide, forceSimulation, forceX, forceY } from "d3-force";
import type { AtlasNode } from "./AtlasNode";
import type { Point } from "./freePlace";

/** The radius that each type of node needs, so that its texts don't overlap with others. */
const NODE_RADIUS = { 0: 52, 1: 52, 2: 39 };

/** The radius that the opened node needs in the centre. */
const CENTRE_RADIUS = 52;

const GOLDEN_ANGLE = Math.PI * (3 - Math.sqrt(5));

/** Places nodes closely around the centre. Returns their places and the radius of the whole area. */
export function arrange(children: readonly AtlasNode[]): { places: Point[]; radius: number } {
  // Starts with the pattern of sunflower seeds, which is close to the result. From other positions, the simulation would take
  // many times longer.
  const dots = children.map(({ type }, index) => {
    const distance = NODE_RADIUS[type] * 1.3 * Math.sqrt(index + 1);
    return { radius: NODE_RADIUS[type], x: distance * Math.cos(index * GOLDEN_ANGLE), y: distance * Math.sin(index * GOLDEN_ANGLE) };
  });
  // With a stronger pull, the outer nodes of a large group would push the inner ones into each other.
  const pull = 0.3 / (dots.length + 2);
  const middle = { radius: CENTRE_RADIUS, x: 0, y: 0, fx: 0, fy: 0 };
  forceSimulation([middle, ...dots])
    .force("apart", forceCollide<(typeof dots)[number]>(({ radius }) => radius).iterations(3))
    .force("x", forceX().strength(pull))
    .force("y", forceY().strength(pull))
    .stop()
    .tick(40);
  const places = dots.map(({ x, y }) => ({ x, y }));
  return { places, radius: Math.max(CENTRE_RADIUS, ...dots.map(({ x, y, radius }) => Math.hypot(x, y) + radius)) };
}
