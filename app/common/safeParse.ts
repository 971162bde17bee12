import { asString } from "./asString";
import { isRecord } from "./isRecord";

/** Reads what comes from outside: whatever is not of the wanted kind counts as missing. */
export const safeParse = {
  record: (value: unknown): Record<string, unknown> | undefined => (isRecord(value) ? value : undefined),

  /** Also one that comes as its JSON text. */
  jsonRecord: (value: unknown): Record<string, unknown> | undefined => safeParse.record(fromJson(value)),

  text: asString,

  /** Also one that comes as text. */
  number(value: unknown): number | undefined {
    const number = typeof value === "string" && value.trim() !== "" ? Number(value) : value;
    return typeof number === "number" && Number.isFinite(number) ? number : undefined;
  },

  /** Of a record of the server's, as a number or as text. */
  id: (value: unknown): number | string | undefined =>
    typeof value === "number" || (typeof value === "string" && value) ? value : undefined,

  /** The entries that can be read; a bad one is skipped. */
  list<Entry>(value: unknown, read: (entry: unknown) => Entry | undefined): Entry[] | undefined {
    if (!Array.isArray(value)) return undefined;
    return value.map(read).filter((entry) => entry !== undefined);
  },

  /** Also one that comes as its JSON text. */
  jsonList: <Entry>(value: unknown, read: (entry: unknown) => Entry | undefined): Entry[] | undefined =>
    safeParse.list(fromJson(value), read),
};

function fromJson(value: unknown): unknown {
  if (typeof value !== "string") return value;
  try {
    return JSON.parse(value);
  } catch {
    return undefined;
  }
}
