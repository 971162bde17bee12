/*
 * Tests the tab bar together with TabPages, because the pages hold the state that the bar shows.
 * Presses and swipes must both end in one report of the new page, and a swipe must survive a
 * change of the height.
 */
import { fireEvent, render, screen as dom } from "@testing-library/react";
import { expect, it, vi } from "vitest";
import { TabPage } from "../TabPages/TabPage";
import { TabPages } from "../TabPages/TabPages";
import { ScrollableTabBar } from "./ScrollableTabBar";

/** A phone with 1080 px at a ratio of 2.625. */
const WIDTH = 411.43;

function open(page?: number) {
  const onChangeTab = vi.fn<(change: { i: number }) => void>();
  render(
    <TabPages page={page} onChangeTab={onChangeTab} renderTabBar={(bar) => <ScrollableTabBar {...bar} />}>
      {["投资", "保险", "事务"].map((name) => (
        <TabPage key={name} tabLabel={name}>
          <p>{name}产品</p>
        </TabPage>
      ))}
    </TabPages>,
  );
  // The paragraph's parent is its page, and the parent of that is the row that scrolls.
  const row = dom.getByText("投资产品").parentElement!.parentElement!;
  // The test DOM has no layout, so the row needs a given width for positions to be turned into
  // pages.
  vi.spyOn(row, "getBoundingClientRect").mockReturnValue(new DOMRect(0, 0, WIDTH, 600));
  // `position` counts pages: 1.7 is 70% of the way from the second page to the third.
  const swipeTo = (position: number) => {
    row.scrollLeft = position * WIDTH;
    fireEvent.scroll(row);
  };
  return { row, onChangeTab, swipeTo };
}

const activeTab = () => dom.getByRole("tab", { selected: true }).textContent;

it("opens the page of the pressed tab and reports it once", () => {
  const { onChangeTab } = open();
  fireEvent.click(dom.getByRole("tab", { name: "事务" }));
  // The tab is already active, so the second press must not be reported.
  fireEvent.click(dom.getByRole("tab", { name: "事务" }));
  expect(activeTab()).toBe("事务");
  expect(onChangeTab.mock.calls).toEqual([[{ i: 2 }]]);
  expect(dom.getByText("事务产品").closest("[inert]")).toBeNull();
  expect(dom.getByText("投资产品").closest("[inert]")).not.toBeNull();
});

it("opens a swiped page when the scrolling ends", () => {
  const { onChangeTab, swipeTo } = open(1);
  swipeTo(1.7);
  expect(activeTab()).toBe("保险");
  // The swipe returns to the page where it began, so there is no change to report.
  swipeTo(1);
  expect(onChangeTab).not.toHaveBeenCalled();
  swipeTo(2);
  expect(activeTab()).toBe("事务");
  expect(onChangeTab.mock.calls).toEqual([[{ i: 2 }]]);
});

it("doesn't interrupt a swipe when the height changes", () => {
  // Collects the callbacks of the observers, so that the test decides when a resize is noticed.
  const observers: (() => void)[] = [];
  class Observer {
    constructor(notify: () => void) {
      observers.push(notify);
    }
    observe() {}
    disconnect() {}
  }
  vi.stubGlobal("ResizeObserver", Observer);
  const { row, swipeTo } = open();
  const resize = () => observers.forEach((notify) => notify());
  // Stands for the notification that a real observer sends when it starts to observe.
  resize();
  swipeTo(0.4);
  resize();
  // The row must stay between the pages and not jump back to the active one.
  expect(row.scrollLeft).toBe(0.4 * WIDTH);
});
