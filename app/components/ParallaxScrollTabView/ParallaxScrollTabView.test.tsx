/*
 * Checks how the tab view shares one scroll area among its pages. The size getters of all elements
 * are replaced with fixed values, so the expected offsets follow from `HEAD`, `VIEW` and `PAGE`.
 * `open` renders one `Page` per handle. A test then scrolls with `scrollTo`, changes the page
 * through the view's handle or a tab, and reads `scrollTop` or the calls of the mocks.
 */
import { act, fireEvent, render, screen as dom } from "@testing-library/react";
import { createRef, type Ref, useImperativeHandle } from "react";
import { beforeEach, expect, it, vi } from "vitest";
import type { PageHandle } from "./ParallaxPage";
import { ParallaxScrollTabView, type ParallaxScrollTabViewHandle } from "./ParallaxScrollTabView";

const HEAD = 200;
/**
 * The mocked getter reads this at each access, so a test can let the head grow after rendering.
 */
let headHeight = HEAD;
const VIEW = 600;
const PAGE = 3000;

interface PageProps {
  ref?: Ref<PageHandle | null>;
  tabLabel: string;
  headerHeight?: number;
  handle?: PageHandle;
}

function Page({ ref, tabLabel, headerHeight, handle }: PageProps) {
  // Publishes the given handle as the page's own, so a test can watch what the view calls on the
  // open page. Without one, the ref holds null.
  useImperativeHandle<PageHandle | null, PageHandle | null>(ref, () => handle ?? null);
  return <p>{`${tabLabel}在${headerHeight}之下`}</p>;
}

beforeEach(() => {
  // The head is measured only while its width is above 0. Without this, the pages would keep the
  // estimated height.
  vi.spyOn(HTMLElement.prototype, "offsetWidth", "get").mockReturnValue(375);
  headHeight = HEAD;
  vi.spyOn(HTMLElement.prototype, "offsetHeight", "get").mockImplementation(() => headHeight);
  vi.spyOn(HTMLElement.prototype, "clientHeight", "get").mockReturnValue(VIEW);
  vi.spyOn(HTMLElement.prototype, "scrollHeight", "get").mockReturnValue(PAGE);
});

function open(handles: (PageHandle | undefined)[], headerStopTop = 0) {
  const view = createRef<ParallaxScrollTabViewHandle>();
  const onChangeTab = vi.fn<(change: { i: number }) => void>();
  const owner = createRef<PageHandle>();
  render(
    <ParallaxScrollTabView ref={view} headerStopTop={headerStopTop} onChangeTab={onChangeTab} renderHeaderItem={<h1>沈嘉禾</h1>}>
      {handles.map((handle, index) => (
        <Page key={index} ref={index === 0 ? owner : undefined} tabLabel={`第${index}页`} handle={handle} />
      ))}
    </ParallaxScrollTabView>,
  );
  const area = view.current!.getScrollResponder()!;
  const scrollTo = (offset: number) => {
    area.scrollTop = offset;
    fireEvent.scroll(area);
  };
  return { view: view.current!, area, scrollTo, onChangeTab, owner };
}

it("keeps a common scroll position while the head is visible, and one for each page when it isn't", () => {
  const { view, area, scrollTo, onChangeTab } = open([undefined, undefined], 50);
  const turnTo = (index: number) => {
    act(() => view.goToPage(index));
    return area.scrollTop;
  };
  scrollTo(900);
  // With 50 px staying, the head is gone at 200 - 50 = 150. Page 0 was left 750 beyond that, and
  // page 1, not opened before, starts at 150.
  expect(turnTo(1)).toBe(HEAD - 50);
  scrollTo(400);
  expect(turnTo(0)).toBe(900);
  expect(turnTo(1)).toBe(400);
  scrollTo(120);
  // 120 is less than 150, so the head still shows and page 0 takes over 120 instead of its own
  // 900.
  expect(turnTo(0)).toBe(120);
  expect(onChangeTab.mock.calls.map(([{ i }]) => i)).toEqual([1, 0, 1, 0]);
});

it("keeps the position of a page while a short one is open, whose end is a fraction of a pixel above that of the head", () => {
  const { view, area, scrollTo } = open([undefined, undefined]);
  scrollTo(900);
  act(() => view.goToPage(1));
  // 199.52 is above 200 - 1, so the head counts as gone and page 0 returns to 200 + 700. Compared
  // with 200 itself, it would stay at 199.52.
  scrollTo(HEAD - 0.48);
  act(() => view.goToPage(0));
  expect(area.scrollTop).toBe(900);
});

it("keeps the position of a page when the height of the head changes", () => {
  const { view, area, scrollTo } = open([undefined, undefined]);
  scrollTo(900);
  act(() => view.goToPage(1));
  headHeight += 50;
  scrollTo(headHeight);
  act(() => view.goToPage(0));
  // Page 0 was left 700 beyond a head of 200, so with a head of 250 it returns to 250 + 700.
  expect(area.scrollTop).toBe(950);
});

it("keeps the open page open when another one is inserted before it", () => {
  const draw = (names: string[]) => (
    <ParallaxScrollTabView>
      {names.map((name) => (
        <Page key={name} tabLabel={name} />
      ))}
    </ParallaxScrollTabView>
  );
  const { rerender } = render(draw(["推荐", "合规"]));
  fireEvent.click(dom.getByRole("tab", { name: "合规" }));
  // The open page moves from index 1 to 2, so an index alone would now select the inserted one.
  rerender(draw(["推荐", "新人", "合规"]));
  expect(dom.getByRole("tab", { selected: true }).textContent).toBe("合规");
});

it("loads more rows only for the open page, near its end", () => {
  const first = { handleLoadMore: vi.fn<() => void>() };
  const { scrollTo, owner } = open([first, undefined]);
  expect(dom.getByText(`第0页在${HEAD}之下`)).toBeTruthy();
  expect(owner.current).toBe(first);
  // Here 3000 - 2100 - 600 = 300 px remain, which isn't less than half of the view's 600. One
  // pixel further, 299 is.
  scrollTo(PAGE - VIEW - VIEW / 2);
  expect(first.handleLoadMore).not.toHaveBeenCalled();
  scrollTo(PAGE - VIEW - VIEW / 2 + 1);
  expect(first.handleLoadMore).toHaveBeenCalledOnce();
  fireEvent.click(dom.getByRole("tab", { name: "第1页" }));
  scrollTo(PAGE - VIEW);
  expect(first.handleLoadMore).toHaveBeenCalledOnce();
});

it("reports the scrolled distance to an empty page", () => {
  const scrollEmptyView = vi.fn<(distance: number) => void>();
  const { scrollTo } = open([{ isEmpty: () => true, scrollEmptyView }]);
  scrollTo(80);
  scrollTo(50);
  expect(scrollEmptyView.mock.calls).toEqual([[80], [-30]]);
});

it("renders three pages ahead and keeps rendered pages", () => {
  const { view } = open(Array.from({ length: 6 }, () => undefined));
  // Joins the numbers of the rendered pages. The second character of each text is the number, so
  // it must have one digit.
  const drawn = () =>
    dom
      .getAllByText(/之下/)
      .map(({ textContent }) => textContent![1])
      .join("");
  expect(drawn()).toBe("0123");
  act(() => view.goToPage(5));
  // Page 5 needs only pages 2 to 5. Pages 0 and 1 remain because they were rendered before.
  expect(drawn()).toBe("012345");
});
