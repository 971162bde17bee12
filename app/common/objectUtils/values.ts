/** True for null, undefined, NaN and "", but not for 0, spaces and empty lists. */
export function isEmpty(value: unknown): value is null | undefined | "" {
  return value == null || value === "" || Number.isNaN(value);
}

export function isPromise(value: unknown): value is PromiseLike<unknown> {
  const mayHaveMembers = (typeof value === "object" && value !== null) || typeof value === "function";
  return mayHaveMembers && "then" in value && typeof value.then === "function";
}
