/*
 * Tests the hook with faked media events. `open` renders the hook, `report` sends an event to the
 * media element, `use` calls one of the hook's functions, and `shown` reads the result. The
 * element is found through the spy on `play`, so a test must open a recording before it uses
 * `media` or `report`. After each test, the last element that played must be paused and have no
 * source.
 */
import { act, cleanup, renderHook, type RenderHookResult } from "@testing-library/react";
import { afterEach, beforeEach, expect, it, vi, type MockInstance } from "vitest";
import { fakePlayback, type PlaybackProperties } from "@/native/fakePlayback";
import { SoundPlayer } from "@/native/SoundPlayer";
import { useBroadcast } from "./useBroadcast";

let broadcast: RenderHookResult<ReturnType<typeof useBroadcast>, string>;
let play: MockInstance<HTMLMediaElement["play"]>;

beforeEach(() => {
  play = vi.spyOn(HTMLMediaElement.prototype, "play");
});

/**
 * A second call in the same test points `broadcast` to the newer hook, while the older one stays
 * mounted until `cleanup`.
 */
const open = (url = "https://site.example/today.mp3") =>
  act(async () => void (broadcast = renderHook(useBroadcast, { initialProps: url })));
/** The element that is playing, or was the last to play. */
const media = () => play.mock.contexts.at(-1) as HTMLMediaElement;
const report = (event: string, playback?: PlaybackProperties) => act(async () => fakePlayback(media(), event, playback));
/**
 * Reads the current result on each call, because `toggle` depends on the `isPlaying` of its own
 * render. A copy kept from before a pause would pause again instead of playing.
 */
const use = (action: (shown: ReturnType<typeof useBroadcast>) => void) => act(async () => action(broadcast.result.current));
const shown = () => {
  const { isPlaying, position, duration } = broadcast.result.current;
  return [isPlaying ? "playing" : "resting", position, duration];
};

afterEach(() => {
  // Unmounting closes the player, so this must come before the check.
  cleanup();
  expect([media().paused, media().hasAttribute("src")]).toEqual([true, false]);
});

it("starts automatically, pauses and continues with the button, and starts again after the end", async () => {
  await open();
  expect(shown()).toEqual(["playing", 0, 0]);
  await report("timeupdate", { duration: 60, currentTime: 5 });
  expect(shown()).toEqual(["playing", 5, 60]);
  await use(({ toggle }) => toggle());
  expect([media().paused, ...shown()]).toEqual([true, "resting", 5, 60]);
  await use(({ toggle }) => toggle());
  expect([media().paused, ...shown()]).toEqual([false, "playing", 5, 60]);
  // Browsers pause an element at its end before they fire `ended`, so the test does both in this
  // order.
  await use(() => media().pause());
  await report("ended", { currentTime: 60, ended: true });
  expect(shown()).toEqual(["resting", 0, 0]);
  await use(({ toggle }) => toggle());
  expect(media().paused).toBe(false);
});

it.each(["playing", "resting"])("pauses while the slider is held, and then plays from there, also if it was %s before", async (before) => {
  await open();
  await report("timeupdate", { duration: 60, currentTime: 5 });
  if (before === "resting") await use(({ toggle }) => toggle());
  await use(({ startScrubbing }) => startScrubbing(20));
  await use(({ startScrubbing }) => startScrubbing(30));
  // A late time update must not move a slider that is being held: the position stays at 30 and
  // doesn't jump to 6.
  await report("timeupdate", { currentTime: 6 });
  expect(shown()).toEqual(["resting", 30, 60]);
  await use(({ endScrubbing }) => endScrubbing(30));
  expect([media().currentTime, ...shown()]).toEqual([30, "playing", 30, 60]);
});

it("waits for a tap if the browser requires one", async () => {
  // Browsers reject `play` with this error if they don't allow a page to start sound by itself.
  // Only the first call fails, so the second one, made by the tap, succeeds.
  play.mockRejectedValueOnce(new DOMException("", "NotAllowedError"));
  await open();
  expect(shown()).toEqual(["resting", 0, 0]);
  await use(({ toggle }) => toggle());
  expect(play).toHaveBeenCalledTimes(2);
  expect(shown()).toEqual(["playing", 0, 0]);
});

it("reloads a recording after an error, and continues at the same position", async () => {
  await open();
  await report("error", { duration: 60, currentTime: 25, error: {} });
  expect([broadcast.result.current.phase === "failed", ...shown()]).toEqual([true, "resting", 25, 60]);
  const recording = media();
  // Imitates the effect of `load` on an element: the time returns to 0, the error is cleared and
  // playback stops. The player must therefore restore the position of 25 itself.
  const load = vi.spyOn(recording, "load").mockImplementation(() => {
    Object.assign(recording, { currentTime: 0, error: null });
    recording.pause();
  });
  await use(({ toggle }) => toggle());
  expect(load).toHaveBeenCalledOnce();
  expect([broadcast.result.current.phase === "failed", ...shown()]).toEqual([false, "playing", 25, 60]);
});

it("pauses when a video starts, or the recording of another paper that opens above", async () => {
  await open();
  // The hook has no reference to this player, so the pause must come from `SoundPlayer` itself.
  const video = new SoundPlayer(() => {});
  await use(() => video.start("https://site.example/film.mp4"));
  expect(shown()[0]).toBe("resting");

  // Kept because the next `open` overwrites `broadcast`.
  const below = broadcast;
  await use(({ toggle }) => toggle());
  expect(video.playback.phase).toBe("paused");
  await open("https://site.example/yesterday.mp3");
  expect([below.result.current.isPlaying, broadcast.result.current.isPlaying]).toEqual([false, true]);
});
