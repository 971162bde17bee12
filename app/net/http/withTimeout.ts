import { global } from "@/common/global";

/** Fails with "TIMEOUT" when the answer takes too long. A late reply is ignored; the transfer itself is the caller's to end. */
export function withTimeout<Answer>(answer: Promise<Answer>, limit: number = global.TIME_OUT_MS): Promise<Answer> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error("TIMEOUT")), limit);
    void answer.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
