/*
 * Places areas of many sizes and checks that no two nodes cover each other. Instead of the circles
 * used for placing, it compares the rectangles that the nodes cover with their texts, so it tests
 * the visible result independently of the simulation.
 */
import { expect, it } from "vitest";
import type { AtlasGroup, AtlasInvestor, AtlasNode } from "./AtlasNode";
import { atlasOf, placeArea, type Atlas } from "./placeArea";

const root: AtlasNode = { type: 0, id: "fa101", children: [] };
const group: AtlasGroup = { type: 1, id: "group-1-0", group: 1, page: 1 };
const investor: AtlasInvestor = { type: 2, nodeId: "900036", touchNum: 3 };

const many = (length: number, node: AtlasNode) => Array.from({ length }, () => node);

/** The space that each type of node covers with its texts: to each side, upwards and downwards. */
const covered = { 0: [30, 30, 30], 1: [40, 20, 43], 2: [30, 12, 36] } as const;

/**
 * Two nodes are apart if they are clear sideways, or if either lies far enough below the other.
 * Two visitors need 60 px sideways or 36 + 12 = 48 px vertically.
 */
const isApart = (one: Atlas["nodes"][number], other: Atlas["nodes"][number]) => {
  const [side, up, down] = covered[one.data.type];
  const [otherSide, otherUp, otherDown] = covered[other.data.type];
  const dy = other.place.y - one.place.y;
  return Math.abs(other.place.x - one.place.x) >= side + otherSide || dy >= down + otherUp || -dy >= up + otherDown;
};
/**
 * Compares each node only with those before it, so each pair is checked once.
 */
const overlapping = (nodes: Atlas["nodes"]) => nodes.flatMap((one, index) => nodes.slice(0, index).filter((other) => !isApart(one, other)));

it.each([1, 3, 6, 21, 60, 300])("places %i groups around the adviser, or visitors around a group, without overlaps", (count) => {
  const groups = placeArea(atlasOf(root), 0, many(count, group));
  expect(overlapping(groups.nodes)).toEqual([]);
  expect(overlapping(placeArea(atlasOf(group), 0, many(count, investor)).nodes)).toEqual([]);
  expect(groups.nodes[0]!.place).toEqual({ x: 0, y: 0 });
});

it("moves only the opened node, and places sixty areas close together without overlaps", () => {
  let atlas = placeArea(atlasOf(root), 0, many(21, group));
  for (let area = 1; area < 60; area++) {
    // Alternates between a group and a visitor far from the centre.
    const opened = area % 2 ? (area + 1) / 2 : atlas.nodes.length - area;
    const next = placeArea(atlas, opened, many(20, investor));
    // Compares by identity, because the other nodes must remain the same objects. `GraphNode` and
    // `NodeAnimations` rely on that to skip unchanged nodes.
    expect(atlas.nodes.filter((node, index) => node !== next.nodes[index])).toEqual([atlas.nodes[opened]]);
    expect(next.nodes[opened]).toMatchObject({ place: next.areas.at(-1)!.centre, state: "open" });
    atlas = next;
  }
  expect(overlapping(atlas.nodes)).toEqual([]);
  // Keeps the 1202 nodes from being spread ever further apart just to avoid overlaps.
  expect(Math.max(...atlas.nodes.map(({ place: { x, y } }) => Math.hypot(x, y)))).toBeLessThan(3500);
});
