import { arrange } from "./arrange";
import type { AtlasNode } from "./AtlasNode";
import { freePlace, type Area, type Point } from "./freePlace";

export interface PlacedNode {
  data: AtlasNode;
  place: Point;
  /** The index of the parent in `nodes`. The first node is its own parent. */
  parent: number;
  /** Missing until the node is opened. */
  state?: "loading" | "open";
}

export interface Atlas {
  /** Nodes are never removed, so that their indices don't change. */
  nodes: readonly PlacedNode[];
  areas: readonly Area[];
}

/** Moves an opened node to the centre of a free area, and places its children around it. No other node moves. */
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

/** Returns an atlas with a single node in the centre. */
export const atlasOf = (root: AtlasNode): Atlas => ({ nodes: [{ data: root, place: { x: 0, y: 0 }, parent: 0 }], areas: [] });
