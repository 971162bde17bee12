/** The address when it is one of the web, else nothing: text from outside may as well be "javascript:…". */
export function asWebAddress(text: unknown): string | undefined {
  if (typeof text !== "string" || !URL.canParse(text)) return undefined;
  return /^https?:$/.test(new URL(text).protocol) ? text : undefined;
}
