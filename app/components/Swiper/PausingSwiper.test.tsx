import { act, render } from "@testing-library/react";
import { Swiper } from "antd-mobile";
import { expect, it, vi } from "vitest";
import { PausingSwiper } from "./PausingSwiper";

it("changes its slides only while it is in view", () => {
  vi.useFakeTimers();
  let notify = (_isIntersecting: boolean) => {};
  class Observer {
    constructor(callback: (entries: object[]) => void) {
      notify = (isIntersecting) => act(() => callback([{ isIntersecting }]));
    }
    observe() {}
    disconnect() {}
  }
  vi.stubGlobal("IntersectionObserver", Observer);
  const onIndexChange = vi.fn<() => void>();
  render(
    <PausingSwiper loop autoplay autoplayInterval={1000} onIndexChange={onIndexChange}>
      {["一", "二", "三"].map((text) => (
        <Swiper.Item key={text}>{text}</Swiper.Item>
      ))}
    </PausingSwiper>,
  );
  notify(false);
  act(() => vi.advanceTimersByTime(5000));
  expect(onIndexChange).not.toHaveBeenCalled();
  notify(true);
  act(() => vi.advanceTimersByTime(1000));
  expect(onIndexChange).toHaveBeenCalledOnce();
});
