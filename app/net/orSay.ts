import { normalizeReply, type AnyReply } from "./normalizeReply";

/**
 * The same call, with words of our own for a refusal without any. A screen that asks again keeps it in a field: by the
 * call it tells which reply is the newest.
 */
export const orSay =
  <Sent extends unknown[], Reply extends AnyReply>(call: (...sent: Sent) => Promise<Reply>, words: string) =>
  async (...sent: Sent) => {
    const answer = normalizeReply(await call(...sent));
    return answer.success ? answer : { ...answer, msg: answer.msg || words };
  };
