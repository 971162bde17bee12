// Positions and lengths count UTF-16 units, as JavaScript does.

export const trim = (text: string) => text.trim();

/** Overwrites as many characters as `insert` has: `replace(mobile, 3, "****")` hides the middle of a number. */
export function replace(text: string, start: number, insert: string): string {
  return text.slice(0, start) + insert + text.slice(start + insert.length);
}

/** Returns the width in half-width columns. A Chinese character takes two. */
export function strLen(text: string | null | undefined): number {
  if (!text) return 0;
  return text.length + text.replace(/[\0-\xff]/g, "").length;
}

/** Returns "100" for "100万元". */
export function getPureNumber(text: string | null | undefined): string | null {
  return text ? String(text).replace(/[^\d.]/g, "") : null;
}

/** Returns "万元" for "100万元". */
export function getPureStr(text: string | null | undefined): string | null {
  return text ? text.replace(/[\d.]/g, "") : null;
}
