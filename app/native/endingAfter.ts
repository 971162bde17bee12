/** A signal that also ends when nobody has called `goOn` for so long. */
export function endingAfter(milliseconds: number, outer?: AbortSignal | null) {
  const own = new AbortController();
  const abort = () => own.abort();
  if (outer?.aborted) abort();
  else outer?.addEventListener("abort", abort);
  let timer = setTimeout(abort, milliseconds);
  return {
    signal: own.signal,
    abort,
    goOn(): void {
      clearTimeout(timer);
      timer = setTimeout(abort, milliseconds);
    },
    end(): void {
      clearTimeout(timer);
      outer?.removeEventListener("abort", abort);
    },
  };
}
