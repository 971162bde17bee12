import { isValidElement } from "react";

/** True for object and array literals, which are new in each render. */
function isPlain(value: unknown): value is Record<string, unknown> {
  if (typeof value !== "object" || value === null || isValidElement(value)) return false;
  return Array.isArray(value) || Object.getPrototypeOf(value) === Object.prototype;
}

/**
 * Returns true if two sets of props render the same. Literals are compared by their content. Functions always count as equal,
 * because rows read the current function when they call it.
 */
export function arePropsEqual(one: unknown, other: unknown): boolean {
  if (Object.is(one, other)) return true;
  if (typeof one === "function") return typeof other === "function";
  if (!isPlain(one) || !isPlain(other)) return false;
  const keys = Object.keys(one);
  return keys.length === Object.keys(other).length && keys.every((key) => key in other && arePropsEqual(one[key], other[key]));
}
