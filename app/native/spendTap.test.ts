import { expect, it, vi } from "vitest";
import { isTapFresh, spendTap } from "./spendTap";

it("uses up a tap also where no rights can be handed on, and lets the next one count at once", () => {
  const userActivation = { isActive: true };
  vi.stubGlobal("navigator", { userActivation });
  vi.spyOn(window, "postMessage").mockImplementation(() => {});
  const field = Object.assign(document.createElement("input"), { showPicker: () => void (userActivation.isActive = false) });
  vi.spyOn(document, "createElement").mockReturnValue(field);
  spendTap();
  expect(isTapFresh()).toBe(false);
  userActivation.isActive = true;
  expect(isTapFresh()).toBe(true);
});
