import { type Key, type RefObject, useEffect, useEffectEvent, useLayoutEffect, useRef } from "react";
import type { ScrollValue } from "../scrolling/ScrollValue";

interface Options {
  /** The element that scrolls vertically. */
  area: RefObject<HTMLElement | null>;
  /** The row of pages, which scrolls horizontally. */
  row: RefObject<HTMLElement | null>;
  keys: readonly (Key | null)[];
  scrollValue: ScrollValue;
  activeTab: number;
  /** Returns the scroll offset at which the head is gone, except for the part that stays. */
  collapsedAt: () => number;
  onMove: () => void;
}

/**
 * Keeps a scroll position for each page, although all of them share one scroll area. Returns a function that must be called
 * after each scroll.
 */
export function usePageOffsets({ area, row, keys, scrollValue, activeTab, collapsedAt, onMove }: Options) {
  const current = useRef(0);
  // The scroll position of each page, counted from the offset at which the head is gone, because the height of the head
  // may change.
  const beyond = useRef(new Map<Key | null | undefined, number>());
  const landings = () => {
    const gone = collapsedAt();
    return keys.map((key) => landingOffset(current.current, gone, beyond.current.get(key)));
  };

  const afterScroll = () => {
    current.current = area.current!.scrollTop;
    beyond.current.set(keys[activeTab], current.current - collapsedAt());
    onMove();
  };

  // During a swipe, the neighbouring page already shows at the offset that it will have once it is open.
  const placeNeighbours = useEffectEvent((position: number) => {
    if (Number.isInteger(position)) return;
    const offsets = landings();
    for (const [index, page] of pagesIn(row).entries()) {
      if (index !== activeTab) page.style.transform = `translateY(${current.current - offsets[index]!}px)`;
    }
  });
  useEffect(() => scrollValue.subscribe((position) => placeNeighbours(position)), [scrollValue]);

  const restoreOffset = useEffectEvent(() => {
    for (const page of pagesIn(row)) page.style.transform = "";
    area.current!.scrollTo({ top: landings()[activeTab] });
    afterScroll();
  });
  const lastTab = useRef(activeTab);
  useLayoutEffect(() => {
    if (lastTab.current !== activeTab) restoreOffset();
    lastTab.current = activeTab;
  }, [activeTab]);

  return afterScroll;
}

const pagesIn = (row: RefObject<HTMLElement | null>) => [...(row.current?.children ?? [])] as HTMLElement[];

/**
 * Returns the scroll offset for a page that opens. While the head is in view, the offset stays the same. Once the head
 * is gone, the page opens where the adviser left it: `beyond` px below its top. `collapsedAt` is a whole number, but the offset
 * isn't, so it may be up to 1 px less although the head is gone.
 */
function landingOffset(offset: number, collapsedAt: number, beyond = 0): number {
  return offset <= collapsedAt - 1 ? offset : collapsedAt + Math.max(beyond, 0);
}
