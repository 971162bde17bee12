import { openEnvelope } from "./formPost";
import type { Protocol } from "./Protocol";
import { bearerOf, refuseMalformed, parseRecord } from "./requestParts";

/** A form with files. Its last part, "data", is the envelope of a form post, an envelope without a signature, or the bare record. */
export const upload: Protocol = async ({ headers, body }, credentials, call) => {
  const type = headers["content-type"] ?? "";
  if (!type.startsWith("multipart/form-data")) refuseMalformed();
  const parts = [...(await new Response(new Uint8Array(body), { headers: { "Content-Type": type } }).formData().catch(refuseMalformed))];
  const [name, text] = parts.at(-1) ?? [];
  if (name !== "data" || typeof text !== "string") refuseMalformed();

  const files = parts.flatMap(([, part]) => (typeof part === "string" ? [] : [part]));
  const session = credentials.sessions.authenticate(bearerOf(headers));
  const record = parseRecord(text as string);
  if (call.options.signType === "v4") return { session, sent: record, files };
  if (call.options.signType === "none") return { session, sent: (record.param ?? {}) as Record<string, unknown>, files };
  return { ...openEnvelope(record, credentials), files };
};
