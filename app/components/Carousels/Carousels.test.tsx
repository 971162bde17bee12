/*
 * Checks that tapping a slide reports its whole record, and that an empty list leaves nothing on
 * the page.
 */
import { fireEvent, render, screen } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import type { Slide } from "../SliderEntry/SliderEntry";
import { Carousels } from "./Carousels";

const slides = [
  { title: "客户答谢会", uri: "/a.jpg", no: "HD01" },
  { title: "策略会", uri: "/b.jpg", no: "HD02" },
];

it("passes on the record of a tapped slide, and renders nothing without slides", () => {
  const itemOnpress = vi.fn<(slide: Slide) => void>();
  const { rerender, container } = render(<Carousels data={slides} itemOnpress={itemOnpress} />);
  screen.getByText("客户答谢会");
  // The name may match several elements, so the first one is taken.
  fireEvent.click(screen.getAllByRole("button", { name: "策略会" })[0]!);
  // Requires exactly one call with the record as its only argument, including the extra field no.
  expect(itemOnpress.mock.calls).toEqual([[slides[1]]]);
  rerender(<Carousels data={[]} />);
  expect(container.textContent).toBe("");
  expect(container.querySelector("i")).toBeNull();
});
