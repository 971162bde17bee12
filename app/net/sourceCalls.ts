/** The declarations of the calls that data came from. */
export type SourceCalls = Set<object>;

let current: SourceCalls | undefined;

/** Adds the calls that `send` makes to a set. Calls after its first `await` don't count. */
export function collectSources<Result>(calls: SourceCalls, send: () => Result): Result {
  const outer = current;
  current = calls;
  try {
    return send();
  } finally {
    current = outer;
  }
}

export function noteSource(call: object): void {
  current?.add(call);
}
