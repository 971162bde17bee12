/** The text, or nothing where something else came from outside. */
export const textOf = (value: unknown): string | undefined => (typeof value === "string" ? value : undefined);
