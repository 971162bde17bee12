import { md5 } from "../platform/md5";
import { refusalCode, refuse } from "../platform/Refusal";
import type { Credentials, Protocol, ParsedRequest } from "./Protocol";
import { expectType, refuseMalformed, readPaging, parseRecord } from "./requestParts";

/** `v1`: a form with one field. It contains an envelope that is signed with the adviser's own key. */
export const formPost: Protocol = (message, credentials) => {
  expectType(message, "form");
  return openEnvelope(parseRecord(new URLSearchParams(message.body.toString()).get("data")), credentials);
};

export function openEnvelope(envelope: Record<string, unknown>, credentials: Credentials): ParsedRequest {
  const { token, param, sign } = envelope;
  if (typeof param !== "object" || param === null) refuseMalformed();
  const session = credentials.sessions.authenticate(token);
  // Before the sign-in, the app signs with the key of an earlier sign-in, or with "null" if there was none.
  const keys = session ? [credentials.appKeyOf(session)] : ["null", ...credentials.appKeys()];
  const signed = JSON.stringify(param);
  if (!keys.some((key) => md5(`${signed},${key}`) === sign)) refuse("签名验证失败", refusalCode.wrongSignature);
  return { session, sent: param as Record<string, unknown>, page: readPaging(envelope) };
}
