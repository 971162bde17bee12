/** Chinese characters are as wide as they are high, the others a little more than half of it. */
const widthOf = (character: string) => (character > "\u2e7f" ? 1 : 0.58);

/** About how wide a text will be. SVG neither wraps nor shortens, so the room has to be reckoned. */
export const textWidth = (text: string, fontSize: number) =>
  fontSize * Array.from(text).reduce((sum, character) => sum + widthOf(character), 0);

/** The text, or as much of it as fits with an ellipsis behind it. */
export function shorten(text: string, room: number, fontSize: number): string {
  if (textWidth(text, fontSize) <= room) return text;
  const characters = Array.from(text);
  while (characters.length > 0 && textWidth(`${characters.join("")}…`, fontSize) > room) characters.pop();
  return `${characters.join("")}…`;
}
