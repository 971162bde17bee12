/** A character of two bytes or more. */
const LONG_CHARACTERS = /(%[89a-f][\da-f])+/gi;

/** Each tag, whose addresses need their escapes; each figure such as "3%50万", which only looks like one; each escape. */
const PLAIN_HTML = /<[^>]*>|\d%(?=\d\d)|%(u[\da-f]{4}|[\da-f]{2})/gi;

/**
 * Some articles are stored with their HTML escaped, "%3Cp%3E", older ones with "%u4f60" for a Chinese character. A "%"
 * that begins no escape stays.
 */
export function decodeEscapes(text: string): string {
  // The deprecated function is the one that knows "%u4f60". Alone it would make three characters of "%E4%BD%A0".
  const rest = text.replace(LONG_CHARACTERS, decoded);
  return unescape(rest.includes("<") ? rest.replace(PLAIN_HTML, kept) : rest);
}

/** What is no escape is escaped once more. */
const kept = (part: string) => (part.startsWith("%") ? part : part.replaceAll("%", "%25"));

function decoded(escapes: string): string {
  try {
    return decodeURIComponent(escapes);
  } catch {
    return escapes;
  }
}
