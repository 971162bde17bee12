import { answerOf, mayBeSaved, type AnyReply } from "./answerOf";

/**
 * The same call, which tells somebody what was sent as soon as that is saved: also when the screen that asked has been left
 * meanwhile. When no reply has come nobody knows what holds now. Then they are told without it, and read anew.
 */
export const telling =
  <Sent extends unknown[], Reply extends AnyReply>(call: (...sent: Sent) => Promise<Reply>, tell: (saved?: Sent[0]) => void) =>
  async (...sent: Sent): Promise<Reply> => {
    const reply = await call(...sent);
    const { success, unsaved } = answerOf(reply);
    if (success) tell(sent[0]);
    else if (unsaved === "maybe") tell();
    return reply;
  };

/**
 * The same for what others change, too, such as a reservation. A refusal as a rule says that it has moved on: whoever shows
 * it reads it anew, unless the platform couldn't be asked.
 */
export const tellingHowItStands =
  <Sent extends unknown[], Reply extends AnyReply>(call: (...sent: Sent) => Promise<Reply>, tell: () => void) =>
  async (...sent: Sent): Promise<Reply> => {
    const reply = await call(...sent);
    const answer = answerOf(reply);
    if (mayBeSaved(answer) || answer.code !== undefined) tell();
    return reply;
  };
