import { isValidElement } from "react";

/** Records and lists written down in place, which differ each time a screen draws. */
function isPlain(value: unknown): value is Record<string, unknown> {
  if (typeof value !== "object" || value === null || isValidElement(value)) return false;
  return Array.isArray(value) || Object.getPrototypeOf(value) === Object.prototype;
}

/**
 * Whether two sets of properties draw the same. Screens make new records and handlers each time they draw;
 * handlers are looked up when they are called, so any two of them are alike.
 */
export function arePropsEqual(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true;
  if (typeof one === "function") return typeof other === "function";
  if (!isPlain(one) || !isPlain(other)) return false;
  const keys = Object.keys(one);
  return keys.length === Object.keys(other).length && keys.every((key) => key in other && arePropsEqual(one[key], other[key]));
}
