export interface Point {
  x: number;
  y: number;
}

/** The circle that an opened node and the people behind it occupy. */
export interface Area {
  centre: Point;
  radius: number;
}

/** The distance between areas, which leaves room for links. */
const GAP = 30;
const STEP = 20;

/** The number of directions in which a free place is searched. */
const DIRECTIONS = 24;

/**
 * Returns the free place nearest to `node` for an area with this radius. If several are equally near, prefers the direction
 * away from `cameFrom`.
 */
export function freePlace(areas: readonly Area[], radius: number, node: Point, cameFrom: Point): Point {
  const isFree = ({ x, y }: Point) =>
    areas.every(({ centre, radius: taken }) => Math.hypot(x - centre.x, y - centre.y) >= taken + radius + GAP);
  const outward = Math.atan2(node.y - cameFrom.y, node.x - cameFrom.x);
  for (let distance = 0; ; distance += STEP) {
    for (let direction = 0; direction < DIRECTIONS; direction++) {
      // The steps from the outward direction: 0, 1, -1, 2, -2 …
      const turn = Math.ceil(direction / 2) * (direction % 2 ? 1 : -1);
      const angle = outward + (turn * 2 * Math.PI) / DIRECTIONS;
      const place = { x: node.x + distance * Math.cos(angle), y: node.y + distance * Math.sin(angle) };
      if (isFree(place)) return place;
    }
  }
}
