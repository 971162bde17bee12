import { cleanup, render } from "@testing-library/react";
import { afterEach, expect, it, vi } from "vitest";
import type { Navigator } from "@/navigation/Navigator";
import { PlainVideo } from "./PlainVideo";

afterEach(cleanup);

it("leaves the video's full screen first, then stops it and closes", () => {
  const pop = vi.fn<() => void>();
  const navigator = { isInFront: () => true, onEvent: () => () => {}, pop } satisfies Partial<Navigator> as unknown as Navigator;
  let screen: PlainVideo | null = null;
  const { container } = render(
    <PlainVideo
      ref={(opened) => void (screen ??= opened)}
      navigator={navigator}
      showType="push-pop"
      videoUrl="https://site.example/a.mp4"
    />,
  );
  const video = container.querySelector("video")!;
  const pause = vi.spyOn(video, "pause").mockReturnValue();
  const fullScreen = { fullscreenElement: video as Element | null, exitFullscreen: async () => void (fullScreen.fullscreenElement = null) };
  Object.defineProperties(document, {
    fullscreenElement: { configurable: true, get: () => fullScreen.fullscreenElement },
    exitFullscreen: { configurable: true, value: fullScreen.exitFullscreen },
  });

  screen!.back();
  expect([pause.mock.calls.length, pop.mock.calls.length]).toEqual([0, 0]);
  screen!.back();
  expect([pause.mock.calls.length, pop.mock.calls.length]).toEqual([1, 1]);
});
