/** How often the address within an address may be encoded: a link behind two sign-in pages is, twice. */
const DEEPEST = 3;

/** Matches one of these characters where it was encoded so many times: "&", "%26", "%2526". */
function encoded(characters: string, times: number): string {
  if (times === 0) return `[${characters}]`;
  const codes = Array.from(characters, (character) => character.charCodeAt(0).toString(16));
  return `%(?:25){${times - 1}}(?:${codes.join("|")})`;
}

/** The same where it was encoded so many times or fewer. */
const encodedUpTo = (characters: string, times: number) =>
  `(?:${Array.from({ length: times + 1 }, (_, fewer) => encoded(characters, fewer)).join("|")})`;

/** Matches the token's fields in an address that was encoded so many times, and the character before them. */
function tokenFields(times: number): RegExp {
  const end = encodedUpTo("&#", times);
  const field = `tokens?${encodedUpTo("=", times)}(?:(?!${end})[^])*(${encoded("&", times)}|(?=${end}|$))`;
  return new RegExp(`(${encoded("?&#", times)})(?:${field})+`, "gi");
}

const fieldsByDepth = Array.from({ length: DEEPEST + 1 }, (_, times) => tokenFields(times));

/**
 * Returns an address that can be given to customers: without the adviser's token, also where the address of another page
 * within it has one. Everything else stays as it is.
 */
export const withoutToken = (address: string): string =>
  fieldsByDepth.reduce((text, fields) => text.replace(fields, (_fields, before: string, next: string) => (next ? before : "")), address);
