/*
 * Renders pictures with and without a size in their address and compares the resulting attributes.
 */
import { render } from "@testing-library/react";
import { expect, it } from "vitest";
import { image } from "../image";

it("adds the size of the app's own pictures, but not that of others", () => {
  const { container } = render(
    <>
      <img src={image.icon.empty} alt="" />
      <img src={image.icon.empty} alt="" width={60} height={60} />
      <img src="/pictures/avatar/周雅琴.svg" alt="" />
    </>,
  );
  const sizes = [...container.querySelectorAll("img")].map((one) => [one.getAttribute("width"), one.getAttribute("height")]);
  // An attribute that is absent reads as null, so the last pair shows that nothing was added.
  expect(sizes).toEqual([
    ["120", "120"],
    ["60", "60"],
    [null, null],
  ]);
});
