/*
 * Renders three pictures and reads their size attributes back from the page.
 */
import { render } from "@testing-library/react";
import { expect, it } from "vitest";
import { image } from "../image";

it("gives a picture of the app's own its place at once, and leaves others to their style sheets", () => {
  const { container } = render(
    <>
      <img src={image.icon.empty} alt="" />
      <img src={image.icon.empty} alt="" width={60} height={60} />
      <img src="/pictures/avatar/周雅琴.svg" alt="" />
    </>,
  );
  const sizes = [...container.querySelectorAll("img")].map((one) => [one.getAttribute("width"), one.getAttribute("height")]);
  // The first size comes from the end of the address. A width and height given by the caller win,
  // and an address without a size adds nothing.
  expect(sizes).toEqual([
    ["120", "120"],
    ["60", "60"],
    [null, null],
  ]);
});
