import { type Key, type RefObject, useEffect, useEffectEvent, useLayoutEffect, useRef } from "react";
import type { ScrollValue } from "../scrolling/ScrollValue";
import { landingOffset } from "./landingOffset";

interface Options {
  /** What scrolls up and down. */
  area: RefObject<HTMLElement | null>;
  /** The pages side by side, which scroll together. */
  row: RefObject<HTMLElement | null>;
  keys: readonly (Key | null)[];
  scrollValue: ScrollValue;
  activeTab: number;
  /** The offset from which on nothing more of the head goes away. */
  collapsedAt: () => number;
  onMove: () => void;
}

/** Lets every page keep its own place although all lie in one scroll area. Answers what to call when that has scrolled. */
export function usePageOffsets({ area, row, keys, scrollValue, activeTab, collapsedAt, onMove }: Options) {
  const current = useRef(0);
  // Counted from where the head is gone: the head may change its height meanwhile.
  const beyond = useRef(new Map<Key | null | undefined, number>());
  const landings = () => {
    const gone = collapsedAt();
    return keys.map((key) => landingOffset(current.current, gone, beyond.current.get(key)));
  };

  const moved = () => {
    current.current = area.current!.scrollTop;
    beyond.current.set(keys[activeTab], current.current - collapsedAt());
    onMove();
  };

  // While the finger draws a neighbour into view, it already lies as it will once it is open.
  const placeNeighbours = useEffectEvent((position: number) => {
    if (Number.isInteger(position)) return;
    const offsets = landings();
    for (const [index, page] of pagesIn(row).entries()) {
      if (index !== activeTab) page.style.transform = `translateY(${current.current - offsets[index]!}px)`;
    }
  });
  useEffect(() => scrollValue.subscribe((position) => placeNeighbours(position)), [scrollValue]);

  const land = useEffectEvent(() => {
    for (const page of pagesIn(row)) page.style.transform = "";
    area.current!.scrollTo({ top: landings()[activeTab] });
    moved();
  });
  const opened = useRef(activeTab);
  useLayoutEffect(() => {
    if (opened.current !== activeTab) land();
    opened.current = activeTab;
  }, [activeTab]);

  return moved;
}

const pagesIn = (row: RefObject<HTMLElement | null>) => [...(row.current?.children ?? [])] as HTMLElement[];
