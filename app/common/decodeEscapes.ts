/** A character of two bytes or more. */
const LONG_CHARACTERS = /(%[89a-f][\da-f])+/gi;

/** Figures such as "40%30%" and "3%50万" end in what looks like an escape. */
const PERCENTAGE_OR_ESCAPE = /\d%(?=\d\d)|%(u[\da-f]{4}|[\da-f]{2})/gi;

/**
 * Some articles are stored with their HTML escaped, "%3Cp%3E", older ones with "%u4f60" for a Chinese character. A "%"
 * that begins no escape stays, and so do percentages in a text that isn't escaped as a whole.
 */
export function decodeEscapes(text: string): string {
  // The deprecated function is the one that knows "%u4f60". Alone it would make three characters of "%E4%BD%A0".
  const rest = text.replace(LONG_CHARACTERS, decoded);
  return unescape(text.includes("<") ? rest.replace(PERCENTAGE_OR_ESCAPE, (found) => (found.endsWith("%") ? `${found}25` : found)) : rest);
}

function decoded(escapes: string): string {
  try {
    return decodeURIComponent(escapes);
  } catch {
    return escapes;
  }
}
