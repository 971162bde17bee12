import { answerOf, type AnyReply } from "./answerOf";

/** The same call, which tells somebody of each success: also when the screen that asked has been left meanwhile. */
export const telling =
  <Sent extends unknown[], Reply extends AnyReply>(call: (...sent: Sent) => Promise<Reply>, tell: (...sent: NoInfer<Sent>) => void) =>
  async (...sent: Sent): Promise<Reply> => {
    const reply = await call(...sent);
    if (answerOf(reply).success) tell(...sent);
    return reply;
  };
