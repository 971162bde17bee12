import { type CallName, catalogue } from "./catalogue";
import { checkLateCall, traceCalls } from "./lateCalls";

/** The declarations of the server calls that have loaded certain data. */
export type SourceCalls = Set<object>;

let current: SourceCalls | undefined;

/** Runs `send`. The server calls that it makes before its first `await` are added to `calls`, and those that it names with `dependsOn`. */
export function collectSources<Reply>(calls: SourceCalls, send: () => Promise<Reply>): Promise<Reply> {
  const outer = current;
  current = calls;
  try {
    return import.meta.env.DEV ? traceCalls(calls, send) : send();
  } finally {
    current = outer;
  }
}

/** Adds a call to the set of the running `collectSources`. Returns false if there is none. */
export function addSource(call: object): boolean {
  if (!current && import.meta.env.DEV) checkLateCall(call);
  current?.add(call);
  return current !== undefined;
}

/**
 * Names the calls that a function makes after its first `await`. Queries that run the function reload after saves that change
 * the data of these calls. Call it first in the function.
 */
export function dependsOn(...names: CallName[]): void {
  for (const name of names) current?.add(catalogue[name]);
}
