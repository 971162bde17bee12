export interface Point {
  x: number;
  y: number;
}

/** A round part of the graph that belongs to one node and the people behind it. */
export interface Area {
  centre: Point;
  radius: number;
}

/** Between the areas, for the links that lead past them. */
const GAP = 30;
const STEP = 20;

/** To how many sides of the node a place is looked for. */
const SIDES = 24;

/** The free place for an area that is nearest to a node; of several the one that leads away from where the adviser came from. */
export function freePlace(areas: readonly Area[], radius: number, node: Point, cameFrom: Point): Point {
  const isFree = ({ x, y }: Point) =>
    areas.every(({ centre, radius: taken }) => Math.hypot(x - centre.x, y - centre.y) >= taken + radius + GAP);
  const outward = Math.atan2(node.y - cameFrom.y, node.x - cameFrom.x);
  for (let distance = 0; ; distance += STEP) {
    for (let side = 0; side < SIDES; side++) {
      // 0, 1, -1, 2, -2 … steps to the side.
      const turn = Math.ceil(side / 2) * (side % 2 ? 1 : -1);
      const angle = outward + (turn * 2 * Math.PI) / SIDES;
      const place = { x: node.x + distance * Math.cos(angle), y: node.y + distance * Math.sin(angle) };
      if (isFree(place)) return place;
    }
  }
}
