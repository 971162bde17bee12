/** A character of two bytes or more. */
const LONG_CHARACTERS = /(%[89a-f][\da-f])+/gi;

/**
 * Some articles are stored with their HTML escaped, "%3Cp%3E", older ones with "%u4f60" for a Chinese character. A "%"
 * that begins no escape stays.
 */
export function decodeEscapes(text: string): string {
  // The deprecated function is the one that knows "%u4f60". Alone it would make three characters of "%E4%BD%A0".
  return unescape(text.replace(LONG_CHARACTERS, decoded));
}

function decoded(escapes: string): string {
  try {
    return decodeURIComponent(escapes);
  } catch {
    return escapes;
  }
}
