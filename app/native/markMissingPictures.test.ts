/*
 * Sends events to a picture in the page and reads `data-missing` after each one.
 */
import { expect, it } from "vitest";
import { markMissingPictures } from "./markMissingPictures";

it("marks a picture until it can be loaded", () => {
  markMissingPictures();
  const picture = document.body.appendChild(document.createElement("img"));
  const isMarkedAfter = (event: string) => {
    picture.dispatchEvent(new Event(event));
    return picture.hasAttribute("data-missing");
  };
  // The second "error" must keep the mark, not toggle it off.
  expect(["error", "error", "load"].map(isMarkedAfter)).toEqual([true, true, false]);
  picture.remove();
});
