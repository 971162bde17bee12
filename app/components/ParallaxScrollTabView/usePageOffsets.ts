import { type RefObject, useEffect, useEffectEvent, useLayoutEffect, useRef } from "react";
import type { ScrollValue } from "../scrolling/ScrollValue";
import { landingOffset } from "./landingOffset";

interface Options {
  /** What scrolls up and down. */
  area: RefObject<HTMLElement | null>;
  /** The pages side by side, which scroll together. */
  row: RefObject<HTMLElement | null>;
  scrollValue: ScrollValue;
  activeTab: number;
  /** The offset from which on nothing more of the head goes away. */
  collapsedAt: number;
  /** Told how far the open page now is from where it was before. */
  onMove: (distance: number) => void;
}

/** Lets every page keep its own place although all lie in one scroll area. Answers what to call when that has scrolled. */
export function usePageOffsets({ area, row, scrollValue, activeTab, collapsedAt, onMove }: Options) {
  const current = useRef(0);
  const remembered = useRef<number[]>([]);
  const landing = (index: number) => landingOffset(current.current, remembered.current[index] ?? 0, collapsedAt);

  const moved = () => {
    const offset = area.current!.scrollTop;
    const before = remembered.current[activeTab] ?? 0;
    remembered.current[activeTab] = offset;
    current.current = offset;
    onMove(offset - before);
  };

  // While the finger draws a neighbour into view, it already lies as it will once it is open.
  const placeNeighbours = useEffectEvent((position: number) => {
    if (Number.isInteger(position)) return;
    for (const [index, page] of pagesIn(row).entries()) {
      if (index !== activeTab) page.style.transform = `translateY(${current.current - landing(index)}px)`;
    }
  });
  useEffect(() => scrollValue.follow((position) => placeNeighbours(position)), [scrollValue]);

  const land = useEffectEvent(() => {
    for (const page of pagesIn(row)) page.style.transform = "";
    area.current!.scrollTo({ top: landing(activeTab) });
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
