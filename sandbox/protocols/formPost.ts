import { md5 } from "../platform/md5";
import { refusalCode, refuse } from "../platform/Refusal";
import type { Keeper, Protocol, ParsedRequest } from "./Protocol";
import { expectType, refuseMalformed, readPaging, parseRecord } from "./reading";

/** `v1`: a form whose one field is an envelope, signed with the adviser's own key. */
export const formPost: Protocol = (message, keeper) => {
  expectType(message, "form");
  return openEnvelope(parseRecord(new URLSearchParams(message.body.toString()).get("data")), keeper);
};

export function openEnvelope(envelope: Record<string, unknown>, keeper: Keeper): ParsedRequest {
  const { token, param, sign } = envelope;
  if (typeof param !== "object" || param === null) refuseMalformed();
  const session = keeper.sessions.authenticate(token);
  // Without a token any adviser may still be on that phone, or nobody: the app then signs with "null".
  const keys = session ? [keeper.appKeyOf(session)] : ["null", ...keeper.appKeys()];
  const signed = JSON.stringify(param);
  if (!keys.some((key) => md5(`${signed},${key}`) === sign)) refuse("签名验证失败", refusalCode.wrongSignature);
  return { session, sent: param as Record<string, unknown>, page: readPaging(envelope) };
}
