/*
 * Takes one dialog through its life by rerendering it with different tiers: closed, opened,
 * shared, dismissed, and opened with another medal.
 */
import { act, fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { track } from "@/common";
import { pressBackOnOverlay } from "@/navigation/overlays";
import { MedalDialog } from "./MedalDialog";
import { rankSort, type MedalTier } from "./rankSort";

it("announces a medal once, and offers to share it", () => {
  const report = vi.spyOn(track, "point");
  const [onShare, onClose] = [vi.fn<(tier: MedalTier) => void>(), vi.fn<() => void>()];
  const draw = (index: number) => <MedalDialog tier={rankSort[index]} onShare={onShare} onClose={onClose} />;
  // Index -1 gives an undefined tier, which keeps the dialog closed.
  const { rerender } = render(draw(-1));
  expect(dom.queryByRole("dialog")).toBeNull();

  // This medal's picture contains its title.
  rerender(draw(2));
  // The same tier object again must not report a second "show".
  rerender(draw(2));
  expect(dom.getByRole("dialog", { name: "恭喜获得成就" }).textContent).toBe("恭喜获得成就累计访问客户数突破 50 人分享成就");
  fireEvent.click(dom.getByRole("button", { name: "分享成就" }));
  expect(onShare).toHaveBeenCalledWith(rankSort[2]);
  expect(report.mock.calls.map(([, what]) => what)).toEqual(["show", "share"]);
  // Sharing leaves the dialog open, and only the back press below closes it.
  expect(onClose).not.toHaveBeenCalled();
  act(() => void pressBackOnOverlay());
  expect(onClose).toHaveBeenCalledOnce();

  // Index 5 has `showTitle`, so its title appears as text before the count.
  rerender(draw(5));
  expect(dom.getByRole("dialog").textContent).toContain("最勤奋理财师累计访问客户数突破 500 人");
});
