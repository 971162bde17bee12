/**
 * Returns the width of a character relative to the font size. Chinese characters are as wide as they are high, others a
 * little more than half as wide.
 */
const widthOf = (character: string) => (character > "\u2e7f" ? 1 : 0.58);

/** Estimates the width of a text. The charts need it to shorten texts, because SVG can't do that. */
export const textWidth = (text: string, fontSize: number) =>
  fontSize * Array.from(text).reduce((sum, character) => sum + widthOf(character), 0);

/** Returns the text, cut and with an ellipsis if it is wider than `maxWidth`. */
export function shorten(text: string, maxWidth: number, fontSize: number): string {
  if (textWidth(text, fontSize) <= maxWidth) return text;
  const characters = Array.from(text);
  while (characters.length > 0 && textWidth(`${characters.join("")}…`, fontSize) > maxWidth) characters.pop();
  return `${characters.join("")}…`;
}
