import { type RefObject, useRef } from "react";
import { useResize } from "../scrolling/useResize";
import type { PageHandle } from "./ParallaxPage";

interface Options {
  area: RefObject<HTMLElement | null>;
  row: RefObject<HTMLElement | null>;
  openPage: RefObject<PageHandle | null>;
}

/**
 * Reports the scroll offset to the open page while it has no rows, so that it can centre its empty view in the visible
 * space. Returns a function that must be called after each scroll.
 */
export function useVacantPage({ area, row, openPage }: Options) {
  const reported = useRef(new WeakMap<PageHandle, number>());

  const report = () => {
    const { current: page } = openPage;
    const { scrollTop } = area.current!;
    const before = page ? (reported.current.get(page) ?? 0) : scrollTop;
    if (!page?.isEmpty?.() || scrollTop === before) return;
    reported.current.set(page, scrollTop);
    page.scrollEmptyView?.(scrollTop - before);
  };

  // The page may also become empty without a scroll.
  useResize(() => row.current!, report);
  return report;
}
