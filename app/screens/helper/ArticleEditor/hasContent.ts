/** Returns true if clean HTML contains text or media. Zero-width spaces don't count, because some articles contain nothing else. */
export function hasContent(html: string): boolean {
  const { body } = new DOMParser().parseFromString(html, "text/html");
  return /[^\s\u200B]/.test(body.textContent) || body.querySelector("img, iframe, video, audio") !== null;
}
