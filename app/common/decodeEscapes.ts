/** A character of two bytes or more. */
const LONG_CHARACTERS = /(%[89a-f][\da-f])+/gi;

/** Each figure such as "3%50万", which only looks like an escape; each escape. */
const PERCENTS = /\d%(?=\d\d)|%(u[\da-f]{4}|[\da-f]{2})/gi;

/** The same, and each tag, whose addresses need their escapes. */
const PLAIN_HTML = new RegExp(`<[^>]*>|${PERCENTS.source}`, "gi");

/**
 * Some articles are stored with their HTML escaped, "%3Cp%3E", older ones with "%u4f60" for a Chinese character. A "%"
 * that begins no escape stays.
 */
export function decodeEscapes(text: string): string {
  // The deprecated function is the one that knows "%u4f60". Alone it would make three characters of "%E4%BD%A0".
  const rest = text.replace(LONG_CHARACTERS, decoded);
  return unescape(rest.includes("<") ? escapePlainPercents(rest) : rest);
}

/** Escapes each "%" that begins no escape. After the last ">" there are no tags: to look for the end of one at each "<" could take minutes. */
function escapePlainPercents(html: string): string {
  const end = html.lastIndexOf(">") + 1;
  return html.slice(0, end).replace(PLAIN_HTML, kept) + html.slice(end).replace(PERCENTS, kept);
}

const kept = (part: string) => (part.startsWith("%") ? part : part.replaceAll("%", "%25"));

function decoded(escapes: string): string {
  try {
    return decodeURIComponent(escapes);
  } catch {
    return escapes;
  }
}
