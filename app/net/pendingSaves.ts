import { type CallName, catalogue } from "./catalogue";
import type { SourceCalls } from "./sourceCalls";

/** The saves without a reply so far, each with the calls whose data it may change. */
const saves = new Map<Promise<unknown>, object[]>();

/** Takes note of a save until it has ended. */
export function noteSave<Reply>(names: readonly CallName[], save: Promise<Reply>): Promise<Reply> {
  const changed = names.map((name) => catalogue[name]);
  saves.set(save, changed);
  return save.finally(() => saves.delete(save));
}

/** Resolves once all saves have ended that may change the data of these calls. Returns nothing if there are none. */
export function pendingSaves(calls: SourceCalls): Promise<unknown> | undefined {
  const pending = [...saves].flatMap(([save, changed]) => (changed.some((call) => calls.has(call)) ? [save] : []));
  return pending.length > 0 ? Promise.allSettled(pending) : undefined;
}
