import { answerOf, type AnyReply } from "./answerOf";

/** Returns the same call, which passes its argument to the listener after a success, even if the calling screen has closed. */
export const notifyAfter =
  <Sent extends unknown[], Reply extends AnyReply>(call: (...sent: Sent) => Promise<Reply>, listener: (saved: Sent[0]) => void) =>
  async (...sent: Sent): Promise<Reply> => {
    const reply = await call(...sent);
    if (answerOf(reply).success) listener(sent[0]);
    return reply;
  };
