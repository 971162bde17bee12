import { playFrames } from "@/components/Chart/playFrames";
import type { Point } from "./freePlace";
import type { PlacedNode } from "./placeArea";

const DURATION_MS = 1000;

export const interpolate = (from: Point, to: Point, part: number): Point => ({
  x: from.x + (to.x - from.x) * part,
  y: from.y + (to.y - from.y) * part,
});

/** Draws a node, and the link to its parent. */
type Draw = (node: number, at: Point, parentAt: Point) => void;

/** Animates nodes and their links when they get new places. */
export class NodeAnimations {
  /** The current position of each node. */
  readonly #positions: Point[] = [];
  /** The place of each node, which it may still be moving to. */
  readonly #targets: Point[] = [];
  readonly #stops: (() => void)[] = [];
  readonly #draw: Draw;

  constructor(draw: Draw) {
    this.#draw = draw;
  }

  /** New nodes start at the current position of their parent. */
  animateTo(nodes: readonly PlacedNode[], onEnd: () => void): void {
    const moving = nodes.flatMap(({ place, parent }, node) => {
      if (this.#targets[node] === place) return [];
      return { node, parent, from: this.#positions[node] ?? this.#positions[parent] ?? nodes[parent]!.place, to: place };
    });
    if (moving.length === 0) return;
    for (const { node, to } of moving) this.#targets[node] = to;

    const move = (part: number) => {
      // Skips nodes that a newer animation is moving to another place.
      const remaining = moving.filter(({ node, to }) => this.#targets[node] === to);
      for (const { node, from, to } of remaining) this.#positions[node] = interpolate(from, to, part);
      for (const { node, parent } of remaining) this.#draw(node, this.#positions[node]!, this.#positions[parent]!);
    };
    move(0);
    const stop = playFrames(DURATION_MS, (elapsed) => {
      move(elapsed / DURATION_MS);
      if (elapsed === DURATION_MS) onEnd();
    });
    this.#stops.push(stop);
  }

  stop(): void {
    for (const stop of this.#stops) stop();
  }
}
