type Id = number | string | null | undefined;

/** Compares ids, which may be numbers or texts. A missing id equals no other. */
export const isSameId = (one: Id, other: Id): boolean => one != null && String(one) === String(other);
