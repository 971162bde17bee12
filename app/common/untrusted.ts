/** Reads what comes from outside: whatever is not of the wanted kind counts as missing. */
export const untrusted = {
  record: (value: unknown): Record<string, unknown> | undefined =>
    typeof value === "object" && value !== null && !Array.isArray(value) ? (value as Record<string, unknown>) : undefined,

  text: (value: unknown): string | undefined => (typeof value === "string" ? value : undefined),

  /** Also one that comes as text. */
  number(value: unknown): number | undefined {
    const number = typeof value === "string" && value.trim() !== "" ? Number(value) : value;
    return typeof number === "number" && Number.isFinite(number) ? number : undefined;
  },

  /** The entries that can be read; a bad one is skipped. */
  list<Entry>(value: unknown, read: (entry: unknown) => Entry | undefined): Entry[] | undefined {
    if (!Array.isArray(value)) return undefined;
    return value.map(read).filter((entry) => entry !== undefined);
  },
};
