/**
 * Places an element above the page's body, which in a large window is only as wide as a phone. The element gets no width in
 * pixels. When the phone is turned upright, it would be too wide, and the browser would shrink the whole page.
 */
export function coverPhone(element: HTMLElement): void {
  const { left, top, right, height } = document.body.getBoundingClientRect();
  const besides = document.documentElement.clientWidth - right;
  Object.assign(element.style, { left: `${left}px`, right: `${besides}px`, top: `${top}px`, width: "auto", height: `${height}px` });
}
