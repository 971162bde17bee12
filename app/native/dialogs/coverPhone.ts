/**
 * What the browser draws above the page is placed in the window; the page's body is the phone within it. Without a width of
 * its own the element never gets wider than a phone that is turned upright: the browser would shrink the whole page to fit it.
 */
export function coverPhone(element: HTMLElement): void {
  const { left, top, right, height } = document.body.getBoundingClientRect();
  const besides = document.documentElement.clientWidth - right;
  Object.assign(element.style, { left: `${left}px`, right: `${besides}px`, top: `${top}px`, width: "auto", height: `${height}px` });
}
