/** Returns the entries of a list without the missing ones, and an empty list for anything else. */
export function asArray<Entry>(value: readonly Entry[] | null | undefined): NonNullable<Entry>[] {
  return Array.isArray(value) ? value.filter((entry) => entry != null) : [];
}
