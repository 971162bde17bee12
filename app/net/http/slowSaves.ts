import { global } from "@/common/global";
import { createSignal } from "@/native/createSignal";
import { network } from "@/native/network";
import type { ServerReply } from "./replies";
import { withTimeout } from "./withTimeout";

/** The additional time for the reply to a save. Meanwhile the adviser sees that the network is slow. */
const EXTRA_TIMEOUT_MS = 60_000;

let slowCount = 0;
const changed = createSignal();

const changeSlowCount = (change: 1 | -1): void => {
  slowCount += change;
  changed.emit();
};

/** True while the reply to a save is overdue. */
export const isSaveSlow = (): boolean => slowCount > 0;

/** Calls the listener when `isSaveSlow` may have changed. */
export const onSlowSavesChange = changed.subscribe;

/**
 * Sends a save and accepts a late reply for another minute. If a late reply counted as a failure, the adviser would send the
 * save again, and the platform would carry it out twice.
 */
export async function sendSave(send: () => Promise<ServerReply>): Promise<ServerReply> {
  let isSlow = false;
  const timer = setTimeout(() => {
    isSlow = true;
    changeSlowCount(1);
  }, global.TIME_OUT_MS);
  try {
    return await catchLostReply(() => withTimeout(send(), global.TIME_OUT_MS + EXTRA_TIMEOUT_MS));
  } finally {
    clearTimeout(timer);
    if (isSlow) changeSlowCount(-1);
  }
}

/**
 * Sends a request that changes data. If the reply is lost, the result says that the data may have been saved. Rejects if the
 * phone was already offline before, because then nothing was sent.
 */
export async function catchLostReply(send: () => Promise<ServerReply>): Promise<ServerReply> {
  const mayArrive = network.isConnected();
  try {
    return await send();
  } catch (error) {
    if (!mayArrive) throw error;
    return { success: false, msg: "未收到结果，可能已提交成功，请先查看再重试", unsaved: "maybe" };
  }
}
