/**
 * How far the view is scrolled once another page has opened. While the head shows, it stays where it is; once the
 * head is gone, the page comes back as far beyond the head as it was left, or else at its top.
 */
export function landingOffset(offset: number, collapsedAt: number, beyond = 0): number {
  return offset < collapsedAt ? offset : collapsedAt + Math.max(beyond, 0);
}
