/*
 * Drives a mounted MediaPlayer through its methods, its buttons and faked events of its media
 * element. `draw` mounts it and returns a function that changes its properties, `report` fakes a
 * media event together with the element's state, and `turn` rotates the display. The player's
 * callbacks fill `events` and its ref fills `player`, which the tests share. `host` supplies a
 * navigator whose events cover and uncover the player.
 */
import { act, fireEvent, render, screen } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { display } from "@/native/display";
import { fakePlayback, type PlaybackProperties } from "@/native/fakePlayback";
import { files } from "@/native/files/files";
import type { NavigatorEvent } from "@/navigation/Navigator";
import { press } from "@tests/support/screens";
import { MediaPlayer, type MediaPlayerProps } from "./MediaPlayer";
import { playbackState } from "./playbackState";

const lesson = "https://site.example/lesson.mp4";
const next = "https://site.example/next.mp4";
let player: MediaPlayer | null;
let events: unknown[];

/**
 * Notes a call by its name, or by the first value of an object argument. For `onResumePause` that
 * is the playback state: 1 for playing, 2 for paused.
 */
const record =
  (name: string) =>
  (value: unknown): void =>
    void events.push(typeof value === "object" ? Object.values(value!)[0] : name);
const listeners = { onLoad: record("plays"), onPlayEnd: record("ended"), onResumePause: record("") };

function draw(props: Partial<MediaPlayerProps> = {}) {
  // Changes are laid over the properties given to `draw`, not over earlier changes, so each call
  // drops what the previous one set.
  const element = (changes: Partial<MediaPlayerProps>) => (
    <MediaPlayer ref={(opened) => void (player = opened)} type="VIDEO" url={lesson} {...listeners} {...props} {...changes} />
  );
  const { rerender } = render(element({}));
  return (changes: Partial<MediaPlayerProps>) => rerender(element(changes));
}

/**
 * Audio is played by a video element too, in a hidden box, so this finds the element for both
 * types.
 */
const media = () => document.querySelector("video")!;
const report = (event: string, state?: PlaybackProperties) => act(async () => fakePlayback(media(), event, state));
const turn = (width: number, height: number) => {
  vi.spyOn(display, "width", "get").mockReturnValue(width);
  vi.spyOn(display, "height", "get").mockReturnValue(height);
  act(() => void window.dispatchEvent(new Event("resize")));
};

beforeEach(() => {
  events = [];
  // Starts upright, because a player that mounts in landscape would open the full screen right
  // away.
  turn(375, 667);
});

it("reports starting, pausing, continuing and ending, and starts again from the beginning after the end", async () => {
  draw({ lastDuration: 20_000 });
  // `lastDuration` is in milliseconds and `currentTime` in seconds, so 20,000 becomes 20.
  expect([media().getAttribute("src"), media().currentTime]).toEqual([lesson, 20]);
  await report("timeupdate", { duration: 60, currentTime: 21 });
  expect(player!.mediaInfo()).toEqual({ playInfo: { currentPlaybackTime: 21, duration: 60, playbackState: 1 } });
  // The first `resume` does nothing, since the recording is already playing. `resumePause` then
  // pauses it (2), and the second `resume` continues it (1).
  act(() => player!.resume());
  act(() => player!.resumePause());
  act(() => player!.resume());
  await report("ended", { ended: true });
  expect(events).toEqual(["plays", 2, 1, "ended"]);
  expect(player!.mediaInfo()).toEqual({ playInfo: {} });

  const play = vi.spyOn(media(), "play");
  await press("播放");
  // The press restarts at the player's own position, which is 0 after the end, and not at the 20
  // seconds of `lastDuration`.
  expect([play.mock.calls.length, media().currentTime]).toEqual([1, 0]);
});

it("plays the last moment after seeking to the end, instead of starting again", async () => {
  draw({ type: "AUDIO" });
  await report("timeupdate", { duration: 60, currentTime: 21 });
  const play = vi.spyOn(media(), "play");
  fireEvent.change(screen.getByRole("slider"), { target: { value: "60" } });
  // Seeking to 60 of 60 seconds lands at 59.9, just before the end, so there is still something
  // left to play.
  expect([play.mock.calls.length, media().currentTime]).toEqual([1, 59.9]);
});

it("switches to the downloaded file at the next start, but to another recording immediately", async () => {
  vi.spyOn(files, "open").mockResolvedValue(new File([""], "lesson"));
  vi.spyOn(URL, "createObjectURL").mockReturnValue("blob:lesson");
  const change = draw({ originalUrl: lesson });
  const source = () => media().getAttribute("src");
  // `originalUrl` is unchanged, so the update doesn't call `start`, and the new path waits in the
  // properties until the next start reads it.
  change({ originalUrl: lesson, url: "/documents/user/1/college/lesson" });
  expect(source()).toBe(lesson);
  await act(async () => player!.start());
  expect(source()).toBe("blob:lesson");
  change({ originalUrl: next, url: next });
  expect(source()).toBe(next);
});

it("waits for a tap with defaultPause", async () => {
  draw({ defaultPause: true, lastDuration: 20_000 });
  expect(media().hasAttribute("src")).toBe(false);
  await press("播放");
  // A first start by tap uses the player's position, which is still 0. `lastDuration` counts for
  // automatic starts only.
  expect([media().getAttribute("src"), media().currentTime]).toEqual([lesson, 0]);
});

it.each([
  ["a video", { type: "VIDEO" }],
  ["an audio", { type: "AUDIO" }],
  ["an attached audio", { type: "AUDIO", subType: "service-detail" }],
] as const)("offers a retry when %s fails, and continues where it broke off", async (_kind, props) => {
  draw(props);
  await report("error", { duration: 60, currentTime: 25, error: {} });
  expect(events).toEqual(["plays", 2]);
  // Loading again resets the element to 0 and clears the error, so the 25 seconds expected below
  // must come from the position the player remembered.
  vi.spyOn(media(), "load").mockImplementation(() => Object.assign(media(), { currentTime: 0, error: null }));
  await press("播放失败，请点击重试");
  await report("playing");
  expect([screen.queryByText("播放失败，请点击重试"), media().currentTime]).toEqual([null, 25]);
});

it("opens the full screen when the phone is turned, except for audio, with forcePortrait or on a covered screen", () => {
  // Turns the phone sideways and back, and returns whether the full screen was open in between. It
  // must be closed again each time.
  const covers = () => {
    turn(667, 375);
    const isFull = player!.isFullScreen();
    turn(375, 667);
    expect(player!.isFullScreen()).toBe(false);
    return isFull;
  };
  const change = draw();
  expect(covers()).toBe(true);
  change({ forcePortrait: true });
  expect(covers()).toBe(false);
  // The new navigator's `isInFront` is asked at each turn, but its events would go unheard,
  // because the player subscribes on mounting only.
  change({ navigator: { isInFront: () => false, onEvent: () => () => {} } });
  expect(covers()).toBe(false);
  change({ type: "AUDIO" });
  expect(covers()).toBe(false);
});

/** A screen with the player, which another screen can cover. */
const host = () => {
  let isInFront = true;
  // Replaced by the player's listener when it mounts, so the navigator has to be passed to `draw`
  // itself.
  let emit = (_event: NavigatorEvent): void => {};
  return {
    navigator: {
      isInFront: () => isInFront,
      onEvent(listener: typeof emit) {
        emit = listener;
        return () => {};
      },
    },
    cover() {
      isInFront = false;
      // The first event closes the full screen. The second pauses and, if playback was active,
      // remembers to continue it.
      for (const id of ["willDisappear", "didDisappear"] as const) act(() => emit({ id }));
    },
    uncover() {
      // Must be set before the event. Otherwise a delayed start would find the player still
      // covered and delay itself again, and the handler would then discard it.
      isInFront = true;
      act(() => emit({ id: "didAppear" }));
    },
  };
};

it("continues when the adviser returns to the app, unless another screen has covered it and closed its full screen", async () => {
  const { navigator, cover } = host();
  draw({ navigator });
  const comeBack = () => {
    // Stands in for the phone, which pauses videos in the background.
    act(() => player!.pause());
    for (const hidden of [true, false]) {
      vi.spyOn(document, "hidden", "get").mockReturnValue(hidden);
      act(() => void document.dispatchEvent(new Event("visibilitychange")));
    }
    return player!.getCurrentPlaybackState();
  };
  // The playback state is undefined until a duration is known.
  await report("timeupdate", { duration: 60 });
  expect(comeBack()).toBe(playbackState.PLAYING);

  act(() => player!.lockToLandscape());
  cover();
  // The full screen is read before `comeBack` runs. The player stays paused because returning to
  // the app continues it only while its screen is in front.
  expect([player!.isFullScreen(), comeBack()]).toEqual([false, playbackState.PAUSED]);
});

it("pauses while another screen covers it, and then continues or starts the new recording", async () => {
  const { navigator, cover, uncover } = host();
  const change = draw({ navigator });
  await report("timeupdate", { duration: 60 });
  cover();
  expect(media().paused).toBe(true);
  uncover();
  expect(media().paused).toBe(false);

  // Paused before being covered, so nothing is remembered and uncovering leaves it paused.
  act(() => player!.pause());
  cover();
  uncover();
  expect(media().paused).toBe(true);

  cover();
  change({ url: next, lastDuration: 20_000 });
  // The new address triggers a start, but a covered player puts it off, so the old source stays.
  // Uncovering then starts the new recording at 20 seconds, even though the old one was paused.
  expect([media().getAttribute("src"), media().paused]).toEqual([lesson, true]);
  uncover();
  expect([media().getAttribute("src"), media().currentTime, media().paused]).toEqual([next, 20, false]);
});
