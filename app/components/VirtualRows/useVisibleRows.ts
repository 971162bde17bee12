import { observeElementRect, useVirtualizer, type Virtualizer } from "@tanstack/react-virtual";
import { type RefObject, useLayoutEffect, useRef, useState } from "react";
import { display } from "@/native/display";

/** Only until a row has been drawn and measured. */
const ASSUMED_HEIGHT = 80;
const assumedHeight = (_line: number) => ASSUMED_HEIGHT;

/** Rows kept ready above and below the view: a quick finger meets no gaps, and the document stays small. */
const SPARE_ROWS = 8;

/**
 * Which of so many lines are in or near the view of a scroll area, and where they stand in `rest`, the
 * element that holds them. `above` is how many elements precede it.
 */
export function useVisibleRows(area: RefObject<HTMLElement | null>, count: number, above: number, heightOf = assumedHeight) {
  const rest = useRef<HTMLDivElement>(null);
  const scrollMargin = useTopOf(rest, above);
  // What it hands out changes without a new identity, which only a compiler that memoizes would mind.
  // oxlint-disable-next-line react/incompatible-library
  const virtualizer = useVirtualizer<HTMLElement, HTMLElement>({
    count,
    scrollMargin,
    getScrollElement: () => area.current,
    estimateSize: heightOf,
    overscan: SPARE_ROWS,
    measureElement: exactHeight,
    // A list that is hidden or not laid out keeps rows for a screen.
    observeElementRect: (instance, tell) =>
      observeElementRect(instance, (rect) => tell({ ...rect, height: rect.height || display.height })),
  });
  const lines = virtualizer.getVirtualItems();
  const height = virtualizer.getTotalSize();
  const seen = virtualizer.scrollRect?.height ?? 0;
  return {
    rest,
    measure: virtualizer.measureElement,
    visible: lines.map(({ index }) => index),
    before: (lines[0]?.start ?? scrollMargin) - scrollMargin,
    height,
    /** The line at the upper edge. The last pixel of the one before doesn't count. */
    first: virtualizer.getVirtualItemForOffset((virtualizer.scrollOffset ?? 0) + 1)?.index ?? 0,
    /** Brings a line to the upper edge, as far as there is enough below it. */
    showLine: (line: number) => virtualizer.scrollToIndex(line, { align: "start" }),
    /** The area's own `scrollTo` isn't enough after all rows have changed: the virtualizer would restore the old position. */
    scrollToTop: () => virtualizer.scrollToOffset(0),
    /** Less than half of the visible length is left below. */
    isNearEnd: seen > 0 && scrollMargin + height - (virtualizer.scrollOffset ?? 0) < seen * 1.5,
  };
}

/** Rounded heights would add up, and the rows would tremble while they scroll. Rows that are hidden with their list keep their height. */
function exactHeight(row: HTMLElement, entry: ResizeObserverEntry | undefined, list: Virtualizer<HTMLElement, HTMLElement>): number {
  if (!list.scrollElement?.clientHeight) return list.measurementsCache[list.indexFromElement(row)]?.size ?? ASSUMED_HEIGHT;
  return entry?.borderBoxSize[0]?.blockSize ?? row.getBoundingClientRect().height;
}

/** How much stands above the element in its scroll area. */
function useTopOf(element: RefObject<HTMLElement | null>, above: number): number {
  const [top, setTop] = useState(0);
  useLayoutEffect(() => {
    const measure = () => setTop(element.current?.offsetTop ?? 0);
    measure();
    const observer = new ResizeObserver(measure);
    for (const sibling of [...element.current!.parentElement!.children].slice(0, above)) observer.observe(sibling);
    return () => observer.disconnect();
  }, [element, above]);
  return top;
}
