/** A character of two bytes or more. */
const LONG_CHARACTERS = /(%[89a-f][\da-f])+/gi;

/** Matches each escape, and each figure such as "3%50万", which only looks like one. */
const PERCENTS = /\d%(?=\d\d)|%(u[\da-f]{4}|[\da-f]{2})/gi;

/** Matches escapes, and whole tags as well, because the addresses in tags need their escapes. */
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

/** Escapes each "%" that begins no escape. No tags are looked for after the last ">": with many "<" that could take minutes. */
function escapePlainPercents(html: string): string {
  const end = html.lastIndexOf(">") + 1;
  return html.slice(0, end).replace(PLAIN_HTML, escapePercents) + html.slice(end).replace(PERCENTS, escapePercents);
}

const escapePercents = (part: string) => (part.startsWith("%") ? part : part.replaceAll("%", "%25"));

function decoded(escapes: string): string {
  try {
    return decodeURIComponent(escapes);
  } catch {
    return escapes;
  }
}
