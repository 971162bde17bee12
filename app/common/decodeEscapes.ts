/** A character of two bytes or more. */
const LONG_CHARACTERS = /(%[89a-f][\da-f])+/gi;

/**
 * Matches each escape, and each percentage that only looks like one, such as "3%50万", "80%AAA级" or "20%5A级". "%4A" and
 * "%5A" after a digit are percentages, because nobody escapes letters. "%3A" is a colon, except in "%3A级".
 */
const PERCENTS = /\d(?:<\/\w+>)*%(?=\d\d|[a-f][\da-f]|[46][a-f]|[57]a|3a级)|%(u[\da-f]{4}|[\da-f]{2})/gi;

/** Matches escapes, and whole tags as well, because the addresses in tags need their escapes. */
const PLAIN_HTML = new RegExp(`<[^<>]*>|${PERCENTS.source}`, "gi");

/**
 * Decodes the escapes in a text. Some articles are stored with their HTML escaped, "%3Cp%3E", older ones with "%u4f60" for a
 * Chinese character. A "%" that doesn't begin an escape stays.
 */
export function decodeEscapes(text: string): string {
  // Only the deprecated function decodes "%u4f60". It would turn "%E4%BD%A0" into three characters, so these are decoded first.
  const rest = text.replace(LONG_CHARACTERS, decoded);
  return unescape(isPlain(text) ? rest.replace(PLAIN_HTML, escapePercents) : rest);
}

/** True unless the text was escaped as a whole. A plain text may also contain escapes. */
const isPlain = (text: string) => text.includes("<") || (/[\u0080-\uffff]/.test(text) && !/%3c/i.test(text));

/** Escapes each "%" that doesn't begin an escape. */
const escapePercents = (part: string) => (part.startsWith("%") ? part : part.replaceAll("%", "%25"));

function decoded(escapes: string): string {
  try {
    return decodeURIComponent(escapes);
  } catch {
    return escapes;
  }
}
