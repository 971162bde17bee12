const characters = new Intl.Segmenter("zh", { granularity: "grapheme" });

/** The text after a press of the delete key: a code such as "[微笑]" goes as a whole, and so does an emoji of the phone. */
export function withoutLast(text: string): string {
  if (!text.endsWith("]")) return text.slice(0, characters.segment(text).containing(text.length - 1)?.index);
  const start = text.lastIndexOf("[");
  return start >= 0 && start < text.length - 2 ? text.slice(0, start) : text;
}
