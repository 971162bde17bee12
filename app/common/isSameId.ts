type Id = number | string | null | undefined;

/** Compares ids, which may be numbers or texts. Returns false if both are missing. */
export const isSameId = (one: Id, other: Id): boolean => one != null && String(one) === String(other);
