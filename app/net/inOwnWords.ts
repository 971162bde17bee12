import { normalizeReply, isUnanswered, type AnyReply } from "./normalizeReply";

/** A reply whose refusal the adviser hears in words of the app's. One that got lost says itself that it may have been taken. */
export function inOwnWords<Reply extends AnyReply>(reply: Reply, refusal: string) {
  const answer = normalizeReply(reply);
  return answer.success || isUnanswered(answer) ? answer : { ...answer, msg: refusal };
}
