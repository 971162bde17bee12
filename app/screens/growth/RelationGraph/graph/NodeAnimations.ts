import { playFrames } from "@/components/Chart/playFrames";
import type { Point } from "./freePlace";
import type { PlacedNode } from "./placeArea";

const FLIGHT_MS = 1000;

export const between = (from: Point, to: Point, part: number): Point => ({
  x: from.x + (to.x - from.x) * part,
  y: from.y + (to.y - from.y) * part,
});

/** Draws a node, and its link to where the node stands that led to it. */
type Draw = (node: number, at: Point, parentAt: Point) => void;

/** Moves nodes to their places, together with their links. */
export class NodeAnimations {
  /** Where each node shows just now. */
  readonly #shown: Point[] = [];
  /** Where each node is, or flies to. */
  readonly #goals: Point[] = [];
  readonly #stops: (() => void)[] = [];
  readonly #draw: Draw;

  constructor(draw: Draw) {
    this.#draw = draw;
  }

  /** Newcomers start where the node shows that led to them. */
  animateTo(nodes: readonly PlacedNode[], onLanded: () => void): void {
    const flying = nodes.flatMap(({ place, parent }, node) => {
      if (this.#goals[node] === place) return [];
      return { node, parent, from: this.#shown[node] ?? this.#shown[parent] ?? nodes[parent]!.place, to: place };
    });
    if (flying.length === 0) return;
    for (const { node, to } of flying) this.#goals[node] = to;

    const move = (part: number) => {
      // Who was sent elsewhere meanwhile flies on from there.
      const still = flying.filter(({ node, to }) => this.#goals[node] === to);
      for (const { node, from, to } of still) this.#shown[node] = between(from, to, part);
      for (const { node, parent } of still) this.#draw(node, this.#shown[node]!, this.#shown[parent]!);
    };
    move(0);
    const stop = playFrames(FLIGHT_MS, (elapsed) => {
      move(elapsed / FLIGHT_MS);
      if (elapsed === FLIGHT_MS) onLanded();
    });
    this.#stops.push(stop);
  }

  stop(): void {
    for (const stop of this.#stops) stop();
  }
}
