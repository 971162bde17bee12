import type { State } from ".";

/** The kinds of records with a numeric id. */
type NumberedKind = { [Kind in keyof State]: State[Kind] extends { id: number }[] ? Kind : never }[keyof State];

/**
 * Returns the id of a new record. Ids of deleted records are never reused. Otherwise, records that still refer to them, such
 * as the reminders of a deleted customer, would belong to the new record.
 */
export function nextId(state: State, kind: NumberedKind): number {
  const id = Math.max(state.highestIds.get(kind) ?? 0, ...state[kind].map((record) => record.id)) + 1;
  state.highestIds.set(kind, id);
  return id;
}
