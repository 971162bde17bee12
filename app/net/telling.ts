import { onAnotherChance } from "@/common/anotherChance";
import { answerOf, type AnyReply } from "./answerOf";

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
    else if (unsaved === "maybe") tellNowAndLater(tell);
    return reply;
  };

/** The line that has lost the reply may fail whoever reads anew, too. */
function tellNowAndLater(tell: () => void): void {
  tell();
  const stop = onAnotherChance(() => {
    stop();
    tell();
  });
}

/**
 * The same for what others change, too, such as a reservation. A refusal as a rule says that it has moved on: whoever shows
 * it reads it anew, unless the platform couldn't be asked.
 */
export const tellingHowItStands = <Sent extends unknown[], Reply extends AnyReply>(
  call: (...sent: Sent) => Promise<Reply>,
  tell: () => void,
) =>
  telling(async (...sent: Sent) => {
    const reply = await call(...sent);
    const { success, code } = answerOf(reply);
    if (!success && code !== undefined) tell();
    return reply;
  }, tell);
