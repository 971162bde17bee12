/*
 * Links each transport to the function that reads its requests and to the name under which it is
 * recorded. A declared call decides by its transport, and the address counts only when there is no
 * declaration.
 */
import type { Message } from "../http/Message";
import type { RequestRecord } from "../platform/Platform";
import { isGateway, type AnyCall } from "../platform/routes";
import { formPost } from "./formPost";
import { gateway } from "./gateway";
import type { Protocol } from "./Protocol";
import { query } from "./query";
import { insurancePost, marketingPost } from "./restPost";
import { upload } from "./upload";

type ProtocolName = RequestRecord["protocol"];

/**
 * The `Record` type makes a new transport a compile error until it has an entry here.
 */
export const protocols: Record<AnyCall["transport"], { name: ProtocolName; read: Protocol }> = {
  postV1: { name: "v1", read: formPost },
  postV2: { name: "v2", read: gateway },
  postV3: { name: "v3", read: marketingPost },
  postV4: { name: "v4", read: insurancePost },
  get: { name: "get", read: query },
  postMultipart: { name: "upload", read: upload },
};

/** Returns the protocol of a call. If the call isn't declared, the protocol is guessed from the address. */
export function protocolOf({ method, path }: Message, call: AnyCall | undefined): ProtocolName {
  if (call) return protocols[call.transport].name;
  if (method === "GET") return "get";
  // Gateway paths are compared whole, before the prefixes. For example, a POST to "/ins/x" gives
  // "v4", and one without a known prefix "v3".
  return isGateway(path) ? "v2" : path.startsWith("/http/") ? "v1" : path.startsWith("/ins/") ? "v4" : "v3";
}
