import { useEffect, useState } from "react";

const SECOND = 1000;

/**
 * Counts whole seconds down to 0. `left` is undefined before and afterwards. The hook compares times instead of counting
 * ticks, because phones stop timers while the adviser reads the code in another app.
 */
export function useCountdown(seconds: number) {
  const [startedAt, setStartedAt] = useState<number>();
  const [left, setLeft] = useState<number>();

  useEffect(() => {
    if (startedAt === undefined) return undefined;
    const tick = () => {
      const remaining = seconds - Math.round((Date.now() - startedAt) / SECOND);
      setLeft(remaining < 0 ? undefined : remaining);
      if (remaining < 0) setStartedAt(undefined);
    };
    const timer = setInterval(tick, SECOND);
    return () => clearInterval(timer);
  }, [seconds, startedAt]);

  const start = () => {
    setLeft(seconds);
    setStartedAt(Date.now());
  };
  return { left, start };
}
