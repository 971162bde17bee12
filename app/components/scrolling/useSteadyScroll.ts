import { type RefObject, useRef } from "react";
import { useResize } from "./useResize";

/**
 * Keeps what shows in its place while something above it, within the head, changes its height: some phones' browsers
 * don't see to that. Answers what to call when the area has scrolled.
 */
export function useSteadyScroll(area: RefObject<HTMLElement | null>, head: RefObject<HTMLElement | null>) {
  const held = useRef<{ block: Element; top: number }[]>([]);

  const hold = () => {
    const { top, bottom } = area.current!.getBoundingClientRect();
    const { children, nextElementSibling: below } = head.current!;
    const blocks = [...blocksFrom(top, children), ...(below ? [below] : [])];
    const places = blocks.map((block) => ({ block, top: block.getBoundingClientRect().top - top }));
    // At the very top whatever comes first belongs there.
    held.current = area.current!.scrollTop > 0 ? places.filter((place) => place.top < bottom - top) : [];
  };

  useResize(
    () => head.current!,
    () => {
      // What a card shows may have been replaced.
      const still = held.current.find(({ block }) => block.isConnected && block.getClientRects().length > 0);
      const now = still && still.block.getBoundingClientRect().top - area.current!.getBoundingClientRect().top;
      if (now !== undefined) area.current!.scrollBy({ top: now - still!.top });
      hold();
    },
  );
  return hold;
}

/** Where the edge goes through a block, the first one within it that begins below the edge, and the next one after it. */
function blocksFrom(edge: number, blocks: HTMLCollection): Element[] {
  const found: Element[] = [];
  for (const block of blocks) {
    const { top, bottom } = block.getBoundingClientRect();
    if (bottom <= edge || isTakenOut(block)) continue;
    if (top >= edge) return [...found, block];
    found.push(...blocksFrom(edge, block.children));
  }
  return found;
}

/** Such an element doesn't move when things above it grow. */
const isTakenOut = (element: Element) => ["absolute", "fixed", "sticky"].includes(getComputedStyle(element).position);
