const texts = new WeakMap<object, string>();

/** Returns a row as JSON for comparisons. The text is cached, because long lists compare all their rows at every page. */
export function rowText(row: unknown): string {
  if (typeof row !== "object" || row === null) return JSON.stringify(row);
  const text = texts.get(row) ?? JSON.stringify(row);
  texts.set(row, text);
  return text;
}

/**
 * Returns true if a further page repeats a row that already shows. New rows have then moved the others down, and the first
 * page is outdated. Whole rows are compared, because some records have no id.
 */
export function hasRepeatedRow(further: readonly unknown[], shown: readonly unknown[]): boolean {
  const known = new Set(shown.map(rowText));
  return further.some((row) => known.has(rowText(row)));
}

/** Returns true if a full page repeats the one before, as with a call that ignores the page number and always returns all rows. */
export const isSamePage = (further: readonly unknown[], shown: readonly unknown[], pageSize: number): boolean =>
  further.length >= pageSize && JSON.stringify(further) === JSON.stringify(shown.slice(-further.length));
