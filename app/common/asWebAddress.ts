/** Returns the text if it is an http or https address. Text from outside could also be "javascript:…". */
export function asWebAddress(text: unknown): string | undefined {
  if (typeof text !== "string" || !URL.canParse(text)) return undefined;
  return /^https?:$/.test(new URL(text).protocol) ? text : undefined;
}
