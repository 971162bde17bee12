import { arrange } from "./arrange";
import type { AtlasNode } from "./AtlasNode";
import { freePlace, type Area, type Point } from "./freePlace";

export interface PlacedNode {
  data: AtlasNode;
  place: Point;
  /** The number of the node that led to this one. */
  parent: number;
  /** Whether the people behind it are on their way or there. */
  state?: "loading" | "open";
}

export interface Atlas {
  /** Nodes are never taken away, so each is known by its number in this list. */
  nodes: readonly PlacedNode[];
  areas: readonly Area[];
}

/** Gives the people behind a node an area of their own, with the node in its middle. Nothing else moves. */
export function placeArea({ nodes, areas }: Atlas, opened: number, children: readonly AtlasNode[]): Atlas {
  const node = nodes[opened]!;
  const { places, radius } = arrange(children);
  const centre = freePlace(areas, radius, node.place, nodes[node.parent]!.place);
  const placed = children.map((data, index): PlacedNode => {
    const { x, y } = places[index]!;
    return { data, place: { x: centre.x + x, y: centre.y + y }, parent: opened };
  });
  return {
    nodes: [...nodes.with(opened, { ...node, place: centre, state: "open" }), ...placed],
    areas: [...areas, { centre, radius }],
  };
}

/** The adviser alone, in the middle of everything. */
export const atlasOf = (root: AtlasNode): Atlas => ({ nodes: [{ data: root, place: { x: 0, y: 0 }, parent: 0 }], areas: [] });
