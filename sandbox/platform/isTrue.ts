/** Form posts carry switches as text: "false" is not false. */
export const isTrue = (flag: unknown): boolean => String(flag) === "true";
