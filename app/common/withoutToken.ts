/** Tokens are removed even if they were URL-encoded this many times. A link behind two sign-in pages is encoded twice, so this leaves some reserve. */
const MAX_ENCODINGS = 3;

/** Returns a pattern for one of the characters after `times` URL encodings. "&" becomes "%26", then "%2526". */
function encoded(characters: string, times: number): string {
  if (times === 0) return `[${characters}]`;
  const codes = Array.from(characters, (character) => character.charCodeAt(0).toString(16));
  return `%(?:25){${times - 1}}(?:${codes.join("|")})`;
}

/** Returns a pattern for one of the characters after 0 to `times` URL encodings. */
const encodedUpTo = (characters: string, times: number) =>
  `(?:${Array.from({ length: times + 1 }, (_, fewer) => encoded(characters, fewer)).join("|")})`;

/** Returns a pattern for "?token=…" and "&token=…" after `times` URL encodings. */
function tokenFields(times: number): RegExp {
  const end = encodedUpTo("&#", times);
  const field = `tokens?${encodedUpTo("=", times)}(?:(?!${end})[^])*(${encoded("&", times)}|(?=${end}|$))`;
  return new RegExp(`(${encoded("?&#", times)})(?:${field})+`, "gi");
}

const fieldsByDepth = Array.from({ length: MAX_ENCODINGS + 1 }, (_, times) => tokenFields(times));

/**
 * Removes the adviser's token from an address, and from any address within it, so that customers can't see the token.
 * Everything else stays as it is.
 */
export const withoutToken = (address: string): string =>
  fieldsByDepth.reduce((text, fields) => text.replace(fields, (_fields, before: string, next: string) => (next ? before : "")), address);
