import { type RefObject, useRef } from "react";
import { useResize } from "./useResize";

/**
 * Keeps the visible content in place when an element above it, within the head, changes its height. Not all browsers have
 * this scroll anchoring. Returns a function that must be called after each scroll.
 */
export function useSteadyScroll(area: RefObject<HTMLElement | null>, head: RefObject<HTMLElement | null>) {
  const anchors = useRef<{ block: Element; top: number }[]>([]);

  const saveAnchors = () => {
    const { top, bottom } = area.current!.getBoundingClientRect();
    const { children, nextElementSibling: below } = head.current!;
    const blocks = [...blocksFrom(top, children), ...(below ? [below] : [])];
    const places = blocks.map((block) => ({ block, top: block.getBoundingClientRect().top - top }));
    // At the very top, no elements are saved, so that content added above them becomes visible.
    anchors.current = area.current!.scrollTop > 0 ? places.filter((place) => place.top < bottom - top) : [];
  };

  useResize(
    () => head.current!,
    () => {
      // Some of the remembered elements may have been replaced meanwhile.
      const anchor = anchors.current.find(({ block }) => block.isConnected && block.getClientRects().length > 0);
      const now = anchor && anchor.block.getBoundingClientRect().top - area.current!.getBoundingClientRect().top;
      if (now !== undefined) area.current!.scrollBy({ top: now - anchor!.top });
      saveAnchors();
    },
  );
  return saveAnchors;
}

/**
 * Returns the first block that begins at or below the edge. If the edge cuts through a block, the blocks within it are
 * searched in the same way, and those found come first in the list.
 */
function blocksFrom(edge: number, blocks: HTMLCollection): Element[] {
  const found: Element[] = [];
  for (const block of blocks) {
    const { top, bottom } = block.getBoundingClientRect();
    if (bottom <= edge || isOutOfFlow(block)) continue;
    if (top >= edge) return [...found, block];
    found.push(...blocksFrom(edge, block.children));
  }
  return found;
}

/** True for elements that don't move when content above them grows. */
const isOutOfFlow = (element: Element) => ["absolute", "fixed", "sticky"].includes(getComputedStyle(element).position);
