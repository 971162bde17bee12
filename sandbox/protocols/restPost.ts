import type { Message } from "../http/Message";
import { formRecord } from "./formRecord";
import type { Protocol } from "./Protocol";
import { bearerOf, expectChannel, expectType, marketingPageOf, pageOf, recordOf } from "./reading";

/** `v3`: a post to the marketing service. */
export const marketingPost: Protocol = (message, { sessions }, call) => {
  expectChannel(message);
  const sent = bodyOf(message, call.options.dataType);
  return { session: sessions.open(message.headers.token), sent, page: marketingPageOf(sent) };
};

/** `v4`: a post to the insurance service. */
export const insurancePost: Protocol = (message, { sessions }, call) => {
  const sent = bodyOf(message, call.options.dataType);
  return { session: sessions.open(bearerOf(message.headers)), sent, page: pageOf(sent) };
};

/** What an address carries in its query counts too. */
function bodyOf(message: Message, type: "form" | "json" = "form"): Record<string, unknown> {
  expectType(message, type);
  const text = message.body.toString();
  const body = type === "json" ? recordOf(text) : formRecord(new URLSearchParams(text));
  return { ...formRecord(message.query), ...body };
}
