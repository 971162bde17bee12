/*
 * Checks the order in which a player screen closes. The test makes the video full screen through
 * its buttons, then calls `back` twice: the first call may only close the full-screen dialog, and
 * the second must unload the video and pop the screen.
 */
import { fireEvent, render, screen as page } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { display } from "@/native/display";
import { fakeNavigator } from "@tests/support/screens";
import { PlainVideo } from "./PlainVideo";

it("first leaves the video's full screen, then unloads the video and closes", () => {
  vi.spyOn(display, "width", "get").mockReturnValue(375);
  vi.spyOn(display, "height", "get").mockReturnValue(667);
  const pop = vi.fn<() => void>();
  const navigator = fakeNavigator({ pop });
  let screen: PlainVideo | null = null;
  render(
    <PlainVideo
      ref={(opened) => void (screen ??= opened)}
      navigator={navigator}
      showType="push-pop"
      videoUrl="https://site.example/a.mp4"
    />,
  );
  const video = document.querySelector("video")!;
  const covers = vi.spyOn(HTMLDialogElement.prototype, "showModal");
  const uncovers = vi.spyOn(HTMLDialogElement.prototype, "close");
  for (const name of ["播放控制", "全屏"]) fireEvent.click(page.getByRole("button", { name }));

  // In order: dialogs opened, dialogs closed, whether the video still has its source, and screens
  // popped. Comparing them together also shows that nothing happens too early.
  const shown = () => [covers.mock.calls.length, uncovers.mock.calls.length, video.hasAttribute("src"), pop.mock.calls.length];
  expect(shown()).toEqual([1, 0, true, 0]);
  screen!.back();
  expect(shown()).toEqual([1, 1, true, 0]);
  screen!.back();
  expect(shown()).toEqual([1, 1, false, 1]);
});
