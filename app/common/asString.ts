/** The text, or nothing where something else came from outside. */
export const asString = (value: unknown): string | undefined => (typeof value === "string" ? value : undefined);
