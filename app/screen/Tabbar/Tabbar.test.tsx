/*
 * Draws the tab bar with a fake navigator and checks which tabs it shows, which one is selected
 * and what a tap sets off: a call of the navigator and a new index in the store.
 */
import { fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { tabModel } from "@/common/tabModel";
import type { Navigator } from "@/navigation/Navigator";
import { store } from "@/store";
import { Tabbar } from "./Tabbar";

it("shows the given number of tabs with its own selected, and switches to another", () => {
  const { tabs } = tabModel.tabData({ token: null, user: null }, store)[0]!.passProps;
  const switchToTab = vi.fn<(index: number) => void>();
  const navigator = { switchToTab: switchToTab as Navigator["switchToTab"] } as Navigator;
  const { rerender } = render(<Tabbar navigator={navigator} index={1} tabs={tabs} visibleLength={3} />);
  expect(dom.getAllByRole("tab").map((tab) => tab.textContent)).toEqual(["首页", "服务", "工作室"]);
  expect(dom.getByRole("tab", { selected: true }).textContent).toBe("服务");
  // Taps in quick succession are accepted.
  for (const name of ["工作室", "首页", "工作室"]) fireEvent.click(dom.getByRole("tab", { name }));
  expect(switchToTab.mock.calls).toEqual([[2], [0], [2]]);
  // The store keeps the last tap, while the bar itself still has `index` 1.
  expect(store.getState().tabbar.index).toEqual({ index: 2 });
  // The copy matters: `shouldComponentUpdate` compares only the reference of `tabs`, so with the
  // same array the bar would stay at three tabs.
  rerender(<Tabbar navigator={navigator} index={1} tabs={[...tabs]} />);
  expect(dom.getAllByRole("tab")).toHaveLength(5);
});
