// Functions that read values from outside, such as replies, links and messages. A value of another type becomes undefined.

import { isRecord } from "./isRecord";

export const asString = (value: unknown): string | undefined => (typeof value === "string" ? value : undefined);

/** Accepts a number or its text. */
export function asNumber(value: unknown): number | undefined {
  const number = typeof value === "string" && value.trim() !== "" ? Number(value) : value;
  return typeof number === "number" && Number.isFinite(number) ? number : undefined;
}

/** Accepts an id of the server, as a number or as text. */
export const asId = (value: unknown): number | string | undefined =>
  typeof value === "number" || (typeof value === "string" && value) ? value : undefined;

/** Accepts epoch milliseconds or a date as text. */
export const asServerTime = asId;

export const asRecord = (value: unknown): Record<string, unknown> | undefined => (isRecord(value) ? value : undefined);

/** Returns the entries that `read` accepts, without the others. */
export function asList<Entry>(value: unknown, read: (entry: unknown) => Entry | undefined): Entry[] | undefined {
  if (!Array.isArray(value)) return undefined;
  return value.map(read).filter((entry) => entry !== undefined);
}

/** Parses JSON text. Returns other values as they are, because some services send the same field in both forms. */
export function parseJson(value: unknown): unknown {
  if (typeof value !== "string") return value;
  try {
    return JSON.parse(value);
  } catch {
    return undefined;
  }
}
