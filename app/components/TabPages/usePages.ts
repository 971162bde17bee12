import { type Key, useEffectEvent, useLayoutEffect, useRef, useState } from "react";
import { ScrollValue } from "../scrolling/ScrollValue";
import { useResize } from "../scrolling/useResize";

interface Options {
  /** The keys of the pages in their order. */
  keys: readonly (Key | null)[];
  /** The index of the page to open, at first and whenever it changes. */
  page?: number;
  onChangeTab?: (change: { i: number }) => void;
}

/**
 * Tracks which page of a row is open. The browser scrolls and snaps the row. After a swipe, a page counts as open once
 * the scrolling has ended there.
 */
export function usePages({ keys, page = 0, onChangeTab }: Options) {
  const row = useRef<HTMLDivElement>(null);
  const [scrollValue] = useState(() => new ScrollValue(page));
  const [activeTab, setActiveTab] = useState(page);
  const open = useRef(page);
  const width = useRef(0);
  const openKey = useRef<Key | null | undefined>(undefined);

  const change = (index: number) => {
    if (index === open.current) return;
    open.current = index;
    openKey.current = keys[index];
    setActiveTab(index);
    onChangeTab?.({ i: index });
  };

  const goToPage = (index: number) => {
    scrollToPage(row.current!, index);
    scrollValue.set(index);
    change(index);
  };

  const onScroll = () => {
    const { scrollLeft } = row.current!;
    const pageWidth = widthOf(row.current!);
    if (pageWidth === 0) return;
    const nearest = Math.round(scrollLeft / pageWidth);
    const isAtRest = Math.abs(scrollLeft - nearest * pageWidth) < 1;
    scrollValue.set(isAtRest ? nearest : scrollLeft / pageWidth);
    if (isAtRest) change(nearest);
  };

  const showPage = useEffectEvent(goToPage);
  useLayoutEffect(() => showPage(page), [page]);
  // Scrolls again after pages were added, because they may have moved the open page, or include the page to open.
  const restorePage = useEffectEvent(() => {
    const index = keys.indexOf(openKey.current ?? null);
    if (index >= 0) goToPage(index);
    else if (open.current < keys.length) scrollToPage(row.current!, open.current);
    openKey.current = keys[open.current];
  });
  const order = keys.join();
  useLayoutEffect(() => {
    if (order) restorePage();
  }, [order]);
  useResize(
    () => row.current!,
    () => {
      const newWidth = widthOf(row.current!);
      // Scrolls only after a change of the width. If only the height changes, scrolling would interrupt a swipe.
      if (newWidth !== width.current) scrollToPage(row.current!, open.current);
      width.current = newWidth;
    },
  );
  return { row, onScroll, activeTab, scrollValue, goToPage };
}

function scrollToPage(row: HTMLElement, index: number): void {
  row.scrollLeft = index * widthOf(row);
}

/** Returns the exact width, such as 411.43 px. `clientWidth` is rounded, and the error would grow with each page. */
const widthOf = (row: HTMLElement) => row.getBoundingClientRect().width;
