type Id = number | string | null | undefined;

/** Ids come as numbers and as text. A missing one matches nothing. */
export const isSameId = (one: Id, other: Id): boolean => one != null && String(one) === String(other);
