/*
 * Checks which track settings win: those of the look or those of the caller. The same caller
 * settings are rendered with each type, and the results are read from the CSS variables of the
 * library's element.
 */
import { render, screen } from "@testing-library/react";
import { expect, it } from "vitest";
import { Slider } from "./Slider";

it.each([
  { type: "normal", height: "5px", color: "var(--color-primary)" },
  { type: "thumbTop", height: "5px", color: "var(--color-primary)" },
  { type: undefined, height: "9px", color: "red" },
])("has a track of $height for type $type", ({ type, height, color }) => {
  // The caller asks for 9px and red. Both named looks override this with 5px and the primary
  // colour, while the plain control keeps it.
  const { container } = render(
    <Slider type={type} value={35} maximumValue={100} trackStyle={{ height: 9 }} minimumTrackTintColor="red" aria-label="配置比例" />,
  );
  expect(screen.getByRole("slider", { name: "配置比例" }).getAttribute("aria-valuenow")).toBe("35");
  const control = container.querySelector<HTMLElement>(".adm-slider")!;
  expect(control.style.getPropertyValue("--track-height")).toBe(height);
  expect(control.style.getPropertyValue("--fill-color")).toBe(color);
});
