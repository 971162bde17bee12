/**
 * Returns true if a further page repeats a row that is shown already. New rows have then moved the others down, and the first
 * page is outdated. Whole rows are compared, because some records have no id.
 */
export function haveMoved(further: readonly unknown[], shown: readonly unknown[]): boolean {
  const known = new Set(shown.map((row) => JSON.stringify(row)));
  return further.some((row) => known.has(JSON.stringify(row)));
}

/** Returns true if a full page repeats the one before, as with a call that ignores the page number and always returns all rows. */
export const isSamePage = (further: readonly unknown[], shown: readonly unknown[], pageSize: number): boolean =>
  further.length >= pageSize && JSON.stringify(further) === JSON.stringify(shown.slice(-further.length));
