import { act } from "@testing-library/react";
import { afterEach, expect, it, vi } from "vitest";
import { showToast } from "./showToast";

afterEach(() => void vi.useRealTimers());

it("keeps a long message until it can be read", () => {
  vi.useFakeTimers();
  const showsAfter = (text: string, ms: number) => {
    act(() => showToast(text));
    act(() => void vi.advanceTimersByTime(ms));
    return document.body.textContent === text;
  };
  expect(showsAfter("保存成功", 2100)).toBe(false);
  expect(showsAfter("未收到结果，可能已提交成功，请先查看再重试", 2900)).toBe(true);
});
