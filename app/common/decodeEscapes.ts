/** Matches the escapes of characters that have two bytes or more. */
const LONG_CHARACTERS = /(%[89a-f][\da-f])+/gi;

/**
 * Matches each escape, and the "%" of each percentage that looks like an escape: "3%50万", "80%AAA级", "20%5A级". After a
 * digit, "%4A" and "%5A" count as percentages, because nobody escapes the letters J and Z. "%3A" is an escaped colon,
 * except in "%3A级".
 */
const PERCENTS = /\d(?:<\/\w+>)*%(?=\d\d|[a-f][\da-f]|[46][a-f]|[57]a|3a级)|%(u[\da-f]{4}|[\da-f]{2})/gi;

/** Matches the same as `PERCENTS`, and whole tags, because the escapes in a tag's addresses must stay. */
const PLAIN_HTML = new RegExp(`<[^<>]*>|${PERCENTS.source}`, "gi");

/**
 * Decodes the escapes in a text. Some articles are stored with their HTML escaped, "%3Cp%3E", older ones with "%u4f60" for a
 * Chinese character. A "%" that doesn't begin an escape stays.
 */
export function decodeEscapes(text: string): string {
  // Only the deprecated `unescape` decodes "%u4f60". But it would turn "%E4%BD%A0", which is one character, into three.
  // Therefore such characters are decoded first.
  const rest = text.replace(LONG_CHARACTERS, decoded);
  return unescape(isPlain(text) ? rest.replace(PLAIN_HTML, escapePercents) : rest);
}

/** False if the whole text was escaped. A plain text may also contain some escapes. */
const isPlain = (text: string) => text.includes("<") || (/[\u0080-\uffff]/.test(text) && !/%3c/i.test(text));

/** Escapes each "%" in a tag or a percentage, so that `unescape` leaves the text unchanged. An escape stays as it is. */
const escapePercents = (part: string) => (part.startsWith("%") ? part : part.replaceAll("%", "%25"));

function decoded(escapes: string): string {
  try {
    return decodeURIComponent(escapes);
  } catch {
    return escapes;
  }
}
