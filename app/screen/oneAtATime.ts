/**
 * Wraps an action, so that calls do nothing while it runs or after it has succeeded. `action` returns true for a success. After
 * false or an error it can be tried again.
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

/** Wraps work that can be repeated, so that calls do nothing while it runs. */
export function oneAtATime<Args extends unknown[]>(work: (...args: Args) => Promise<unknown>): (...args: Args) => Promise<void> {
  return skipAfterSuccess(async (...args) => {
    await work(...args);
    return false;
  });
}
