/*
 * Checks the digits and the caption for counts on both sides of each limit, such as 20 and 21.
 */
import { render } from "@testing-library/react";
import { expect, it } from "vitest";
import { Cheer } from "./Cheer";

it.each([
  [20, ["2", "0", "reward"]],
  [21, ["2", "1", "strive"]],
  [40, ["4", "0", "strive"]],
  [41, ["4", "1", "good"]],
  [80, ["8", "0", "good"]],
  [81, ["8", "1", "admire"]],
  [105, ["1", "0", "5", "admire"]],
])("shows %i waves with the pictures %j", (count, pictures) => {
  const { container } = render(<Cheer count={count} />);
  // Reduces each picture's address to its file name without the extension, in document order, so
  // the digits come before the caption.
  const names = [...container.querySelectorAll("img")].map(({ src }) => /bang\/([\w-]+)\./.exec(src)?.[1]);
  expect(names).toEqual(pictures);
});
