/*
 * Checks both sides of the limit: 500 / 400 is capped at 1, and 500 / 1000 gives 0.5.
 */
import { render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { Fitted } from "./Fitted";

it.each([
  ["at full size", 400, "1"],
  ["scaled down if it is too high", 1000, "0.5"],
])("draws its content %s", (_case, height, scale) => {
  // The frame reads `clientHeight` and the content `offsetHeight`, so each gets its own fake
  // height.
  vi.spyOn(HTMLElement.prototype, "clientHeight", "get").mockReturnValue(500);
  vi.spyOn(HTMLElement.prototype, "offsetHeight", "get").mockReturnValue(height);
  render(<Fitted>名片</Fitted>);
  expect(dom.getByText("名片").style.scale).toBe(scale);
});
