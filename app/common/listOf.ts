/** The entries of a list; whatever else came in its place holds none. */
export const listOf = <Entry>(value: readonly Entry[] | null | undefined): Entry[] => (Array.isArray(value) ? value : []);
