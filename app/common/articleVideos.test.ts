/*
 * Feeds the parser huge unfinished scripts, on which a backtracking pattern could take far too
 * long.
 */
import { expect, it } from "vitest";
import { articleVideos } from "./articleVideos";

it.each([
  ["a value that has no end", `js_mpvedio\nwindow.cgiData.vid = '${"x".repeat(200_000)}`],
  ["declarations that have no end", "var mid = ".repeat(100_000)],
])("isn't slowed down by %s", (_, page) => {
  expect(articleVideos(page)).toEqual([]);
});
