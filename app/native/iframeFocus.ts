/** Takes the focus from a page within the app, and the keyboard with it. */
export function blurIframe(): void {
  const focused = document.activeElement;
  if (!(focused instanceof HTMLIFrameElement)) return;
  focused.blur();
  // In Safari that alone does nothing.
  window.focus();
}

/** Safari leaves the focus in a page that has got out of reach: what is typed would still go there. */
export function blurCoveredIframe(): void {
  if (document.activeElement?.closest("[inert]")) blurIframe();
}
