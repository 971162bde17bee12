import { act, render, screen } from "@testing-library/react";
import { beforeEach, expect, it, vi } from "vitest";
import { BeatDasboard } from "../BeatDasboard/BeatDasboard";
import { TargetDasboard } from "../TargetDasboard/TargetDasboard";
import { useSweep } from "./useSweep";

beforeEach(() => void vi.useFakeTimers());

function Sweep({ percent }: { percent: number }) {
  const { needle, left, right } = useSweep(percent, 2000);
  return [needle, left, right].map(Math.round).join(" ");
}

it("fills the left half before the right one, both at the same speed", () => {
  const { container, rerender } = render(<Sweep percent={80} />);
  const after = (milliseconds: number) => {
    // The animation starts with the first frame, which comes after 16 ms.
    act(() => void vi.advanceTimersByTime(milliseconds));
    return container.textContent;
  };
  expect(container.textContent).toBe("0 0 0");
  expect(after(516)).toBe("25 25 0");
  expect(after(800)).toBe("65 50 15");
  expect(after(400)).toBe("80 50 30");

  rerender(<Sweep percent={30} />);
  expect(after(316)).toBe("55 40 30");
  expect(after(400)).toBe("30 30 0");
});

it("highlights the scale up to the value", () => {
  const { container } = render(<BeatDasboard percentNum={5} scaleScope={{ min: 0, max: 10 }} scaleNum={4} />);
  const labels = Array.from(container.querySelectorAll("text"), (text) => [text.textContent, text.getAttribute("fill")]);
  expect(labels).toEqual([
    ["0", "#fff"],
    ["3", "#fff"],
    ["6", "#ffffffb2"],
    ["9", "#ffffffb2"],
    ["5%", "#fff"],
  ]);
});

it("shows the percentage of the goal", () => {
  const { rerender } = render(<TargetDasboard />);
  expect(screen.getByText("完成率0%")).toBeTruthy();
  rerender(<TargetDasboard title="本月签约目标" data={{ done: "386万", goal: "600万", percentNum: 64 }} />);
  expect(screen.getByRole("img", { name: "本月签约目标600万，完成386万，完成率64%" })).toBeTruthy();
});
