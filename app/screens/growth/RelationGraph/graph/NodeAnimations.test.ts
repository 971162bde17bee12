/*
 * Runs three overlapping or successive animations on one `NodeAnimations` and checks the last
 * drawn positions and the calls of `onEnd`. Time advances only by hand, so that a movement can be
 * examined halfway.
 */
import { beforeEach, expect, it, vi } from "vitest";
import type { Point } from "./freePlace";
import { NodeAnimations } from "./NodeAnimations";
import type { PlacedNode } from "./placeArea";

beforeEach(() => void vi.useFakeTimers({ toFake: ["requestAnimationFrame", "cancelAnimationFrame", "performance"] }));

const node = (x: number, parent = 0) => ({ place: { x, y: 0 }, parent }) as PlacedNode;

it("moves new nodes out from their parent, and keeps the links attached", () => {
  const drawn = new Map<number, [Point, Point]>();
  const onEnd = vi.fn<(who: string) => void>();
  const animations = new NodeAnimations((index, at, parentAt) => void drawn.set(index, [at, parentAt]));
  const start = [node(0), node(100)];
  animations.animateTo(start, () => onEnd("first"));
  // Longer than the animation's 1000 ms, so that its last frame has surely run.
  vi.advanceTimersByTime(1100);
  expect(onEnd.mock.calls).toEqual([["first"]]);

  const opened = [start[0]!, node(1100), node(1300, 1)];
  animations.animateTo(opened, () => onEnd("second"));
  expect(drawn.get(2)).toEqual([
    { x: 100, y: 0 },
    { x: 100, y: 0 },
  ]);
  vi.advanceTimersByTime(500);
  const [friend, opener] = drawn.get(2)!;
  expect(drawn.get(1)![0]).toEqual(opener);
  expect(opener.x).toBeGreaterThan(400);
  // From x = 100, the parent travels 1000 to 1100 and the new node 1200 to 1300, so the node is
  // 1.2 times as far at every moment.
  expect(friend.x - 100).toBeCloseTo((opener.x - 100) * 1.2);

  // A node that gets a new place while it is moving continues from its current position.
  animations.animateTo([start[0]!, opened[1]!, node(0, 1)], () => onEnd("third"));
  expect(drawn.get(2)![0]).toEqual(friend);
  vi.advanceTimersByTime(1100);
  // Node 1 kept its `place` object, so the second animation still finishes moving it while the
  // third moves node 2.
  expect(drawn.get(1)![0].x).toBe(1100);
  expect(drawn.get(2)![0].x).toBe(0);
  expect(onEnd.mock.calls.flat()).toEqual(["first", "second", "third"]);
});
