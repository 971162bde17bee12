/** Removes the focus from an iframe, which also closes the keyboard. */
export function blurIframe(): void {
  const focused = document.activeElement;
  if (!(focused instanceof HTMLIFrameElement)) return;
  focused.blur();
  // In Safari, `blur` alone has no effect.
  window.focus();
}

/** Removes the focus from an iframe that is covered by a layer. In Safari it would still get the adviser's input. */
export function blurCoveredIframe(): void {
  if (document.activeElement?.closest("[inert]")) blurIframe();
}
