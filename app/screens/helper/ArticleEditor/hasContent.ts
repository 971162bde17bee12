/** Whether there is anything to read or to look at in clean HTML. Some articles have nothing but spaces without width. */
export function hasContent(html: string): boolean {
  const { body } = new DOMParser().parseFromString(html, "text/html");
  return /[^\s\u200B]/.test(body.textContent) || body.querySelector("img, iframe, video, audio") !== null;
}
