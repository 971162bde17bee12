import { type RefObject, useEffect, useEffectEvent, useRef } from "react";

/**
 * Keeps what shows in its place while something above it, within the head, changes its height: some phones' browsers
 * don't see to that. Answers what to call when the area has scrolled.
 */
export function useSteadyScroll(area: RefObject<HTMLElement | null>, head: RefObject<HTMLElement | null>) {
  const held = useRef<{ block: Element; top: number }[]>([]);
  const topOf = (block: Element) => block.getBoundingClientRect().top - area.current!.getBoundingClientRect().top;

  const hold = () => {
    const { children, nextElementSibling: below } = head.current!;
    const inHead = blocksAt(area.current!.getBoundingClientRect().top, children);
    const blocks = inHead.length > 0 || !below ? inHead : [below];
    // At the very top whatever comes first belongs there.
    held.current = area.current!.scrollTop > 0 ? blocks.map((block) => ({ block, top: topOf(block) })) : [];
  };

  const steady = useEffectEvent(() => {
    // Some of it may have been replaced meanwhile.
    const still = held.current.findLast(({ block }) => block.isConnected && block.getClientRects().length > 0);
    if (still) area.current!.scrollBy({ top: topOf(still.block) - still.top });
    hold();
  });
  useEffect(() => {
    const observer = new ResizeObserver(() => steady());
    observer.observe(head.current!);
    return () => observer.disconnect();
  }, [head]);
  return hold;
}

/** The first block that begins below this edge, or else the one that the edge goes through, after those around it. */
function blocksAt(edge: number, blocks: HTMLCollection): Element[] {
  for (const block of blocks) {
    const { top, bottom } = block.getBoundingClientRect();
    if (bottom <= edge || isTakenOut(block)) continue;
    if (top >= edge) return [block];
    const within = blocksAt(edge, block.children);
    // Where nothing but its lower margin is left of it, the next one counts.
    if (within.length > 0 || block.childElementCount === 0) return [block, ...within];
  }
  return [];
}

/** Such an element doesn't move when things above it grow. */
const isTakenOut = (element: Element) => ["absolute", "fixed", "sticky"].includes(getComputedStyle(element).position);
