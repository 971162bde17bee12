import { expect, it, vi } from "vitest";
import { hasUserActivation, reserveUserActivation, consumeUserActivation } from "./userActivation";

it("uses up a tap in browsers that can't delegate permissions, and accepts the next tap at once", () => {
  const userActivation = { isActive: true };
  vi.stubGlobal("navigator", { userActivation });
  vi.spyOn(window, "postMessage").mockImplementation(() => {});
  const field = Object.assign(document.createElement("input"), { showPicker: () => void (userActivation.isActive = false) });
  vi.spyOn(document, "createElement").mockReturnValue(field);
  consumeUserActivation();
  expect(hasUserActivation()).toBe(false);
  userActivation.isActive = true;
  expect(hasUserActivation()).toBe(true);
});

it("keeps a reserved tap from iframes until it is used up, even if the timer is late", () => {
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  const userActivation = { isActive: true };
  vi.stubGlobal("navigator", { userActivation });
  vi.spyOn(window, "postMessage").mockImplementation(() => void (userActivation.isActive = false));
  reserveUserActivation();
  vi.advanceTimersByTime(800);
  reserveUserActivation();
  vi.advanceTimersByTime(800);
  vi.spyOn(performance, "now").mockReturnValue(performance.now() + 5000);
  expect([userActivation.isActive, hasUserActivation()]).toEqual([true, false]);
  vi.advanceTimersByTime(200);
  expect(userActivation.isActive).toBe(false);
  userActivation.isActive = true;
  expect(hasUserActivation()).toBe(true);
});
