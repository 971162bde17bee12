/** Follows on the highest that was given so far. */
export const nextId = (records: readonly { id: number }[], first = 1): number => Math.max(first - 1, ...records.map(({ id }) => id)) + 1;
