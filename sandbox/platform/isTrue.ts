/** Form posts send booleans as text. */
export const isTrue = (flag: unknown): boolean => String(flag) === "true";
