/*
 * Checks a gateway post step by step, content type, app key and then signature, and only
 * afterwards decodes its data and looks up the token from the header.
 */
import { postV2Api } from "@/common/env";
import { md5 } from "../platform/md5";
import { refusalCode, refuse } from "../platform/Refusal";
import { keyPairs } from "./keyPairs";
import type { Protocol } from "./Protocol";
import { expectType, refuseMalformed, readPaging, parseRecord } from "./requestParts";

/**
 * The order is part of the signature. Names and values are joined without separators, so an empty
 * `version` still adds "version".
 */
const signedFields = ["access_token", "app_key", "data", "name", "timestamp", "version"];

/** `v2`: JSON for the gateway with the interface's name, signed with a key pair of the deployment. */
export const gateway: Protocol = (message, { sessions }) => {
  expectType(message, "json");
  const envelope = parseRecord(message.body.toString());
  const pair = message.path === postV2Api.openapi ? keyPairs.openApi : keyPairs.platform;
  if (envelope.app_key !== pair.appKey) refuse("未知的应用标识", refusalCode.unknownKey);
  const signed = signedFields.map((name) => `${name}${envelope[name]}`).join("");
  if (md5(pair.secret + signed + pair.secret).toUpperCase() !== envelope.sign) refuse("签名验证失败", refusalCode.wrongSignature);

  // The signature covers `data` while it is still percent-encoded, so decoding has to come after
  // the check.
  const sent = parseRecord(decoded(String(envelope.data)));
  return { session: sessions.authenticate(message.headers.token), sent, page: readPaging(sent) };
};

function decoded(text: string): string {
  try {
    return decodeURIComponent(text);
  } catch {
    return refuseMalformed();
  }
}
