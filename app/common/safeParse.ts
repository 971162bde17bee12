import { asString } from "./asString";
import { isRecord } from "./isRecord";

/** Reads values from outside. A value of another type becomes undefined. */
export const safeParse = {
  record: (value: unknown): Record<string, unknown> | undefined => (isRecord(value) ? value : undefined),

  /** Accepts a record or its JSON text. */
  jsonRecord: (value: unknown): Record<string, unknown> | undefined => safeParse.record(fromJson(value)),

  text: asString,

  /** Accepts a number or its text. */
  number(value: unknown): number | undefined {
    const number = typeof value === "string" && value.trim() !== "" ? Number(value) : value;
    return typeof number === "number" && Number.isFinite(number) ? number : undefined;
  },

  /** Accepts an id of the server, as a number or as text. */
  id: (value: unknown): number | string | undefined =>
    typeof value === "number" || (typeof value === "string" && value) ? value : undefined,

  /** Accepts epoch milliseconds or a date as text. */
  date: (value: unknown): number | string | undefined => safeParse.id(value),

  /** Returns the entries that `read` accepts, without the others. */
  list<Entry>(value: unknown, read: (entry: unknown) => Entry | undefined): Entry[] | undefined {
    if (!Array.isArray(value)) return undefined;
    return value.map(read).filter((entry) => entry !== undefined);
  },

  /** Accepts a list or its JSON text. */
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
