/**
 * Returns true if a further page contains a row that an earlier page had. New rows have then moved the others to later pages,
 * and the first page is outdated. Some records have no id, so the whole rows are compared.
 */
export function haveMoved(further: readonly unknown[], shown: readonly unknown[]): boolean {
  const known = new Set(shown.map((row) => JSON.stringify(row)));
  return further.some((row) => known.has(JSON.stringify(row)));
}

/** Returns true if a full page is the same as the one before: a call without pages returns all its rows each time. */
export const isSamePage = (further: readonly unknown[], shown: readonly unknown[], pageSize: number): boolean =>
  further.length >= pageSize && JSON.stringify(further) === JSON.stringify(shown.slice(-further.length));
