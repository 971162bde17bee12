/** The declarations of the server calls that have loaded certain data. */
export type SourceCalls = Set<object>;

let current: SourceCalls | undefined;

/** Runs `send`. The server calls that it makes before its first `await` are added to `calls`. */
export function collectSources<Result>(calls: SourceCalls, send: () => Result): Result {
  const outer = current;
  current = calls;
  try {
    return send();
  } finally {
    current = outer;
  }
}

/** Adds a call to the set of the running `collectSources`, if any. */
export function addSource(call: object): void {
  current?.add(call);
}
