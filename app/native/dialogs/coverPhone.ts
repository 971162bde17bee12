/**
 * Lays an element over the page's body, which is the phone within a larger window. The element gets no width in pixels: after
 * the phone is turned upright it would be too wide, and the browser would shrink the whole page to fit it.
 */
export function coverPhone(element: HTMLElement): void {
  const { left, top, right, height } = document.body.getBoundingClientRect();
  const besides = document.documentElement.clientWidth - right;
  Object.assign(element.style, { left: `${left}px`, right: `${besides}px`, top: `${top}px`, width: "auto", height: `${height}px` });
}
