import { expect, it, vi } from "vitest";
import { isTapFresh, reserveTap, spendTap } from "./spendTap";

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

it("keeps a reserved tap from pages until it is used up, also if that comes late", () => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  const userActivation = { isActive: true };
  vi.stubGlobal("navigator", { userActivation });
  vi.spyOn(window, "postMessage").mockImplementation(() => void (userActivation.isActive = false));
  reserveTap();
  vi.advanceTimersByTime(800);
  reserveTap();
  vi.advanceTimersByTime(800);
  vi.spyOn(performance, "now").mockReturnValue(performance.now() + 5000);
  expect([userActivation.isActive, isTapFresh()]).toEqual([true, false]);
  vi.advanceTimersByTime(200);
  expect(userActivation.isActive).toBe(false);
  userActivation.isActive = true;
  expect(isTapFresh()).toBe(true);
});
