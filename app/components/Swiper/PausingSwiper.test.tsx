/*
 * Checks that two banner components turn their pages only while they are visible. A fake observer
 * takes the place of the browser's, so the test decides when the banners are in view, and fake
 * timers replace the waiting.
 */
import { act, render } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { BannerSlider } from "../BannerSlider/BannerSlider";
import { Carousels } from "../Carousels/Carousels";

const banners = ["一", "二", "三"].map((title) => ({ title, uri: `/${title}.jpg` }));

const shownIndex = () =>
  [...document.querySelectorAll<HTMLElement>("[data-current]")].findIndex(({ dataset }) => dataset.current === "true");

it.each([
  ["BannerSlider", () => <BannerSlider banners={banners} />],
  ["Carousels", () => <Carousels data={banners} autoplay />],
])("changes the banners of %s only while they are in view", (_name, Slider) => {
  vi.useFakeTimers();
  // Does nothing until an observer is constructed, which then connects it to the component's
  // callback.
  let notify = (_isIntersecting: boolean) => {};
  class Observer {
    constructor(callback: (entries: object[]) => void) {
      notify = (isIntersecting) => act(() => callback([{ isIntersecting }]));
    }
    observe() {}
    disconnect() {}
  }
  // Must precede the render, because the observer is created when the element is attached.
  vi.stubGlobal("IntersectionObserver", Observer);
  render(<Slider />);
  notify(false);
  act(() => vi.advanceTimersByTime(10_000));
  expect(shownIndex()).toBe(0);
  notify(true);
  // Long enough for one change but not for two, hence the index 1.
  act(() => vi.advanceTimersByTime(4000));
  expect(shownIndex()).toBe(1);
});
