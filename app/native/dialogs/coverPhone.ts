/**
 * Places an element above the page's body, which is only as wide as a phone, even in a large window. The width isn't set in
 * pixels. Otherwise, the element would be too wide after the phone is turned upright, and the browser would shrink the whole
 * page.
 */
export function coverPhone(element: HTMLElement): void {
  const { left, top, right, height } = document.body.getBoundingClientRect();
  const besides = document.documentElement.clientWidth - right;
  Object.assign(element.style, { left: `${left}px`, right: `${besides}px`, top: `${top}px`, width: "auto", height: `${height}px` });
}
