/*
 * Builds the logo as an SVG: the white sign lies over a rounded square, whose gradient runs
 * between the two colours of a pair such as blue.
 */
import { gradient, svg } from "../kit/svg.mjs";

/** The app's logo: a T whose horizontal stroke turns upward. */
export const sign =
  `<path fill="#fff" fill-opacity=".7" d="M17 45a9 9 0 0 1 9-9h26v18H26a9 9 0 0 1-9-9z"/>` +
  `<path fill="#fff" d="M41 45c0-5 2-8 6-10l26-13a8.5 8.5 0 0 1 8 15L59 49v25a9 9 0 0 1-18 0z"/>`;

export const blue = ["#3f9bff", "#0062e0"];
export const violet = ["#8f7df5", "#5a3fd6"];

export function mark(size, [from, to]) {
  return svg(size, size, `${gradient("a", from, to)}<rect width="100" height="100" rx="23" fill="url(#a)"/>${sign}`, {
    viewBox: "0 0 100 100",
  });
}
