/*
 * Checks when a message disappears: after its reading time, which waits for the adviser to return
 * and unlock the app, or at a sign-out. The text of the whole body tells whether the message still
 * shows.
 */
import { act } from "@testing-library/react";
import { afterEach, expect, it, vi } from "vitest";
import { cancelTopLayers, coverTopLayers } from "@/native/dialogs/topLayers";
import { showToast } from "./showToast";

afterEach(() => void vi.useRealTimers());

it("keeps a long message until it can be read", () => {
  vi.useFakeTimers();
  const showsAfter = (text: string, ms: number) => {
    act(() => showToast(text));
    act(() => void vi.advanceTimersByTime(ms));
    return document.body.textContent === text;
  };
  // Four characters need 600 ms, so the minimum of 2000 applies. The 21 characters below need
  // 3150.
  expect(showsAfter("保存成功", 2100)).toBe(false);
  expect(showsAfter("未收到结果，可能已提交成功，请先查看再重试", 2900)).toBe(true);
});

it("keeps a message until the adviser has returned to the app, unlocked it and read the message", () => {
  vi.useFakeTimers();
  const isHidden = vi.spyOn(document, "hidden", "get");
  const setHidden = (hidden: boolean) => {
    isHidden.mockReturnValue(hidden);
    document.dispatchEvent(new Event("visibilitychange"));
  };
  const textAfter = (ms: number) => {
    act(() => void vi.advanceTimersByTime(ms));
    return document.body.textContent;
  };
  setHidden(true);
  act(() => showToast("添加成功"));
  expect(textAfter(60_000)).toBe("添加成功");
  setHidden(false);
  const unlock = coverTopLayers();
  expect(textAfter(60_000)).toBe("添加成功");
  unlock();
  // The 2000 ms begin at the unlocking: the message still shows after 1900, and is gone after
  // 2100.
  expect([textAfter(1900), textAfter(200)]).toEqual(["添加成功", ""]);
});

it("removes a message that the lock hides when the adviser signs out", () => {
  const unlock = coverTopLayers();
  act(() => showToast("添加成功"));
  // Under the lock, the message waits as a layer whose `cancel` clears it.
  act(cancelTopLayers);
  unlock();
  expect(document.body.textContent).toBe("");
});
