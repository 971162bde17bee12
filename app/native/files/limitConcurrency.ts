/** Lets so many work at once. The others wait their turn, from which the signal calls them off. */
export function limitConcurrency(atOnce: number) {
  const waiting = new Set<() => void>();
  let free = atOnce;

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
