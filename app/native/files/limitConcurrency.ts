/** Returns a function that runs at most `limit` tasks at the same time. The others wait, and reject if their signal is aborted. */
export function limitConcurrency(limit: number) {
  const waiting = new Set<() => void>();
  let free = limit;

  return async (work: () => Promise<void>, signal: AbortSignal): Promise<void> => {
    if (free > 0) free -= 1;
    else {
      await new Promise<void>((begin, giveUp) => {
        waiting.add(begin);
        signal.addEventListener("abort", () => waiting.delete(begin) && giveUp(signal.reason));
      });
    }
    try {
      await work();
    } finally {
      const [next] = waiting;
      if (next) {
        waiting.delete(next);
        next();
      } else free += 1;
    }
  };
}
