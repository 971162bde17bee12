import { normalizeReply, type AnyReply } from "./normalizeReply";

/** Wraps a call. After each success, the listener receives the first argument of the call, even if the calling screen has closed. */
export const notifyAfter =
  <Sent extends unknown[], Reply extends AnyReply>(call: (...sent: Sent) => Promise<Reply>, listener: (saved: Sent[0]) => void) =>
  async (...sent: Sent): Promise<Reply> => {
    const reply = await call(...sent);
    if (normalizeReply(reply).success) listener(sent[0]);
    return reply;
  };
