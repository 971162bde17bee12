/** Splits "3.2.10" into "3", "2" and "10". Anything without a point counts as version 0. */
const getVersionItems = (text: unknown) => (typeof text === "string" && text.includes(".") ? text.split(".") : []);

/**
 * Returns whether the server's version is newer. Parts are compared as numbers: a missing one is 0, and one that isn't a
 * number is skipped.
 */
export function shouldUpdate(local: string, server: unknown): boolean {
  const ours = getVersionItems(local);
  const theirs = getVersionItems(server);
  const partOf = (items: string[], place: number) => Number.parseInt(items[place] ?? "0", 10);
  const differences = Array.from(
    { length: Math.max(ours.length, theirs.length) },
    (_, place) => partOf(theirs, place) - partOf(ours, place),
  );
  return (differences.find(Boolean) ?? 0) > 0;
}
