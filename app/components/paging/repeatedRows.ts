const texts = new WeakMap<object, string>();

/** Returns a row as JSON for comparisons. The text is cached, because long lists compare all their rows at every page. */
export function rowText(row: unknown): string {
  if (typeof row !== "object" || row === null) return JSON.stringify(row);
  const text = texts.get(row) ?? JSON.stringify(row);
  texts.set(row, text);
  return text;
}

/**
 * Returns true if a further page repeats a row of the pages before. This happens when new rows have moved the others down,
 * which means that the first page is outdated. Whole rows are compared, because some records have no id.
 */
export function hasRepeatedRow(further: readonly unknown[], before: readonly unknown[]): boolean {
  const known = new Set(before.map(rowText));
  return further.some((row) => known.has(rowText(row)));
}

/** Returns true if a page repeats the one before. This happens with calls that ignore the page number and always return all rows. */
export const isSamePage = (page: readonly unknown[], before: readonly unknown[] | undefined): boolean =>
  page.length > 0 && page.length === before?.length && page.every((row, index) => rowText(row) === rowText(before[index]));
