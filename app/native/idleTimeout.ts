/** Returns a signal that is aborted together with `outer`, or after this time without a call of `restart`. */
export function idleTimeout(milliseconds: number, outer?: AbortSignal | null) {
  const own = new AbortController();
  const abort = () => own.abort();
  if (outer?.aborted) abort();
  else outer?.addEventListener("abort", abort);
  let timer = setTimeout(abort, milliseconds);
  return {
    signal: own.signal,
    abort,
    restart(): void {
      clearTimeout(timer);
      timer = setTimeout(abort, milliseconds);
    },
    clear(): void {
      clearTimeout(timer);
      outer?.removeEventListener("abort", abort);
    },
  };
}
