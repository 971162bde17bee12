/** Returns the value if it is a string. */
export const asString = (value: unknown): string | undefined => (typeof value === "string" ? value : undefined);
