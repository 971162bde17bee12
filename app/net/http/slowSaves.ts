import { global } from "@/common/global";
import { network } from "@/native/network";
import type { ServerReply } from "./replies";
import { withTimeout } from "./withTimeout";

/** How long a save's reply still counts once the adviser has been told that the network is slow. */
const EXTRA_TIMEOUT_MS = 60_000;

let slow = 0;
const listeners = new Set<() => void>();

const count = (change: 1 | -1): void => {
  slow += change;
  for (const listener of listeners) listener();
};

/** Whether a save is still waited for that should have been answered by now. */
export const isSaveSlow = (): boolean => slow > 0;

/** Calls the listener when that changes. Answers how to stop. */
export function watchSlowSaves(listener: () => void): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/**
 * Sends what changes something on the platform. Called a failure as soon as its reply is late, it would be sent
 * again and count twice: so a late reply counts for a minute more.
 */
export async function sendSave(send: () => Promise<ServerReply>): Promise<ServerReply> {
  let isSlow = false;
  const timer = setTimeout(() => {
    isSlow = true;
    count(1);
  }, global.TIME_OUT_MS);
  try {
    return await catchLostReply(() => withTimeout(send(), global.TIME_OUT_MS + EXTRA_TIMEOUT_MS));
  } finally {
    clearTimeout(timer);
    if (isSlow) count(-1);
  }
}

/** Without a reply nobody knows whether the platform has taken it, unless there was no network from the start. */
export async function catchLostReply(send: () => Promise<ServerReply>): Promise<ServerReply> {
  const mayArrive = network.isConnected();
  try {
    return await send();
  } catch (error) {
    if (!mayArrive) throw error;
    return { success: false, msg: "未收到结果，可能已提交成功，请先查看再重试", unsaved: "maybe" };
  }
}
