import { global } from "@/common/global";

/** Rejects with "TIMEOUT" if there is no reply in time. A late reply is ignored. The caller has to abort the transfer itself. */
export function withTimeout<Reply>(reply: Promise<Reply>, limit: number = global.TIME_OUT_MS): Promise<Reply> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error("TIMEOUT")), limit);
    void reply.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
