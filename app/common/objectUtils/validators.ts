// These functions accept any value and check its text form, so numbers are checked by their digits.

export const isPhone = (value: unknown) => /^1[34578]\d{9}$/.test(String(value));

/** Checks only the beginning, and accepts any character in place of the point. */
export const isEmail = (value: unknown) => /^[\w-]+@[\w-]+.[\w-]/.test(String(value));

export const isTel = (value: unknown) => /^(?:\(\d{3,4}\)|\d{3,4}-|\s)?\d{7,14}$/.test(String(value));

/** Accepts 6 to 18 letters and digits, with at least one of each. */
export const isPassword = (value: unknown) => /^(?=.*[A-Za-z])(?=.*\d)[A-Za-z\d]{6,18}$/.test(String(value));
