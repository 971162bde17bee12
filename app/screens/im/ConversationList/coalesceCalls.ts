/**
 * Returns a function that runs `work`, but never twice at the same time. Calls during a run are combined into one further run
 * afterwards, because the current one may have missed their changes.
 */
export function coalesceCalls(work: () => Promise<void>): () => Promise<void> {
  let isRunning = false;
  let isRequested = false;
  return async () => {
    isRequested = true;
    if (isRunning) return;
    isRunning = true;
    try {
      while (isRequested) {
        isRequested = false;
        await work();
      }
    } finally {
      isRunning = false;
    }
  };
}
