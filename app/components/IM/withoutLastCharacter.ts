const characters = new Intl.Segmenter("zh", { granularity: "grapheme" });

/** Removes the last character. A code such as "[微笑]" and an emoji of several characters are removed as a whole. */
export function withoutLastCharacter(text: string): string {
  if (!text.endsWith("]")) return text.slice(0, characters.segment(text).containing(text.length - 1)?.index);
  const start = text.lastIndexOf("[");
  return start >= 0 && start < text.length - 2 ? text.slice(0, start) : text;
}
