/**
 * Returns a function that runs `action`. Further calls do nothing while `action` runs or after it has returned true for a
 * success. After false or an error, the next call runs `action` again.
 */
export function skipAfterSuccess<Args extends unknown[]>(action: (...args: Args) => Promise<boolean>): (...args: Args) => Promise<void> {
  let isBlocked = false;
  return async (...args) => {
    if (isBlocked) return;
    isBlocked = true;
    try {
      isBlocked = await action(...args);
    } catch (error) {
      isBlocked = false;
      throw error;
    }
  };
}

/** Returns a function that runs `work`. Further calls do nothing until `work` has ended. */
export function oneAtATime<Args extends unknown[]>(work: (...args: Args) => Promise<unknown>): (...args: Args) => Promise<void> {
  return skipAfterSuccess(async (...args) => {
    await work(...args);
    return false;
  });
}
