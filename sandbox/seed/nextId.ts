import type { State } from ".";

/** The kinds of records with a numeric id. */
type NumberedKind = { [Kind in keyof State]: State[Kind] extends { id: number }[] ? Kind : never }[keyof State];

/**
 * Returns the id of a new record. Ids of deleted records are never reused: records that still refer to them, such as the
 * reminders of a deleted customer, would belong to the new one.
 */
export function nextId(state: State, kind: NumberedKind): number {
  const id = Math.max(state.highestIds.get(kind) ?? 0, ...state[kind].map((record) => record.id)) + 1;
  state.highestIds.set(kind, id);
  return id;
}

/** Returns the highest id of each kind of record. */
export function highestIdsOf(records: object): Map<string, number> {
  const lists = Object.entries(records).filter((entry): entry is [string, { id?: unknown }[]] => Array.isArray(entry[1]));
  return new Map(lists.map(([kind, list]) => [kind, Math.max(0, ...list.map(({ id }) => (typeof id === "number" ? id : 0)))]));
}
