/**
 * How far the view is scrolled once another page has opened. While the head shows, it stays where it is;
 * once the head is gone, the page comes back as it was left, or else at its top.
 */
export function landingOffset(offset: number, remembered: number, collapsedAt: number): number {
  return offset < collapsedAt ? offset : Math.max(remembered, collapsedAt);
}
