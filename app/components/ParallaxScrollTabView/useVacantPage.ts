import { type RefObject, useRef } from "react";
import { useResize } from "../scrolling/useResize";
import type { PageHandle } from "./ParallaxPage";

interface Options {
  area: RefObject<HTMLElement | null>;
  row: RefObject<HTMLElement | null>;
  openPage: RefObject<PageHandle | null>;
}

/**
 * Tells the open page how far the view is scrolled, as long as it has no rows: what it shows in their place lies in
 * the middle of what the head leaves free. Answers what to call when the view has scrolled.
 */
export function useVacantPage({ area, row, openPage }: Options) {
  const told = useRef(new WeakMap<PageHandle, number>());

  const tell = () => {
    const { current: page } = openPage;
    const { scrollTop } = area.current!;
    const before = page ? (told.current.get(page) ?? 0) : scrollTop;
    if (!page?.isEmpty?.() || scrollTop === before) return;
    told.current.set(page, scrollTop);
    page.scrollEmptyView?.(scrollTop - before);
  };

  // It may lose its rows while nobody scrolls.
  useResize(() => row.current!, tell);
  return tell;
}
