/** What the browser draws above the page is placed in the window; the page's body is the phone within it. */
export function coverPhone(element: HTMLElement): void {
  const { left, top, width, height } = document.body.getBoundingClientRect();
  Object.assign(element.style, { left: `${left}px`, top: `${top}px`, width: `${width}px`, height: `${height}px` });
}
