import { userStorage } from "@/storage/userStorage";
import { type CallName, catalogue } from "./catalogue";
import type { SourceCalls } from "./sourceCalls";

interface Save {
  adviserId?: number;
  /** The calls whose data the save may change. */
  changed: object[];
}

const saves = new Map<Promise<unknown>, Save>();

/** Registers a running save, so that `pendingSaves` waits for it. */
export function addPendingSave<Reply>(names: readonly CallName[], save: Promise<Reply>): Promise<Reply> {
  const changed = names.map((name) => catalogue[name]);
  saves.set(save, { adviserId: userStorage.context?.id, changed });
  return save.finally(() => saves.delete(save));
}

/** Resolves when all running saves that may change the data of these calls have ended. Returns undefined if there are none. */
export function pendingSaves(calls: SourceCalls): Promise<unknown> | undefined {
  const mayChange = ({ adviserId, changed }: Save) => adviserId === userStorage.context?.id && changed.some((call) => calls.has(call));
  const pending = [...saves].flatMap(([save, details]) => (mayChange(details) ? [save] : []));
  return pending.length > 0 ? Promise.allSettled(pending) : undefined;
}
