import { md5 } from "../platform/md5";
import { refusalCode, refuse } from "../platform/Refusal";
import type { Keeper, Protocol, Question } from "./Protocol";
import { expectType, malformed, pageOf, recordOf } from "./reading";

/** `v1`: a form whose one field is an envelope, signed with the adviser's own key. */
export const formPost: Protocol = (message, keeper) => {
  expectType(message, "form");
  return openEnvelope(recordOf(new URLSearchParams(message.body.toString()).get("data")), keeper);
};

export function openEnvelope(envelope: Record<string, unknown>, keeper: Keeper): Question {
  const { token, param, sign } = envelope;
  if (typeof param !== "object" || param === null) malformed();
  const session = keeper.sessions.open(token);
  // Without a token any adviser may still be on that phone, or nobody: the app then signs with "null".
  const keys = session ? [keeper.appKeyOf(session)] : ["null", ...keeper.appKeys()];
  const signed = JSON.stringify(param);
  if (!keys.some((key) => md5(`${signed},${key}`) === sign)) refuse("签名验证失败", refusalCode.wrongSignature);
  return { session, sent: param as Record<string, unknown>, page: pageOf(envelope) };
}
