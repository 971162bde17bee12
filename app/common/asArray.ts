/** The entries of a list, without those that are missing; whatever else came in its place holds none. */
export function asArray<Entry>(value: readonly Entry[] | null | undefined): NonNullable<Entry>[] {
  return Array.isArray(value) ? value.filter((entry) => entry != null) : [];
}
