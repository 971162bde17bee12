import { type AnyReply, isReplyLost, normalizeReply } from "./normalizeReply";

/** Wraps a call so that a failure without a message gets the message `msg`. */
export const withFallbackMessage =
  <Sent extends unknown[], Reply extends AnyReply>(call: (...sent: Sent) => Promise<Reply>, msg: string) =>
  async (...sent: Sent) => {
    const reply = normalizeReply(await call(...sent));
    return reply.success ? reply : { ...reply, msg: reply.msg || msg };
  };

/**
 * Wraps a call so that every refusal gets the message `msg`. A lost reply keeps its own message, which says that the
 * change may have been saved.
 */
export const withMessage =
  <Sent extends unknown[], Reply extends AnyReply>(call: (...sent: Sent) => Promise<Reply>, msg: string) =>
  async (...sent: Sent) => {
    const reply = normalizeReply(await call(...sent));
    return reply.success || isReplyLost(reply) ? reply : { ...reply, msg };
  };
