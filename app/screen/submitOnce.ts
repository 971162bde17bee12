/**
 * One save at a time, and none after a success: calls that come while the action runs, or after it has
 * answered true, do nothing. An answer of false lets the adviser try again, and so does a failure.
 */
export function submitOnce<Args extends unknown[]>(action: (...args: Args) => Promise<boolean>): (...args: Args) => Promise<void> {
  let isTaken = false;
  return async (...args) => {
    if (isTaken) return;
    isTaken = true;
    try {
      isTaken = await action(...args);
    } catch (error) {
      isTaken = false;
      throw error;
    }
  };
}

/** What can be done again as soon as it has ended: calls that come meanwhile do nothing. */
export function oneAtATime<Args extends unknown[]>(work: (...args: Args) => Promise<unknown>): (...args: Args) => Promise<void> {
  return submitOnce(async (...args) => {
    await work(...args);
    return false;
  });
}
