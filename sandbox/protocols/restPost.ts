import type { Message } from "../http/Message";
import { formRecord } from "./formRecord";
import type { Protocol } from "./Protocol";
import { bearerOf, expectChannel, expectType, readMarketingPaging, readPaging, parseRecord } from "./requestParts";

/** `v3`: a post to the marketing service. */
export const marketingPost: Protocol = (message, { sessions }, call) => {
  expectChannel(message);
  const sent = bodyOf(message, call.options.dataType);
  return { session: sessions.authenticate(message.headers.token), sent, page: readMarketingPaging(sent) };
};

/** `v4`: a post to the insurance service. */
export const insurancePost: Protocol = (message, { sessions }, call) => {
  const sent = bodyOf(message, call.options.dataType);
  return { session: sessions.authenticate(bearerOf(message.headers)), sent, page: readPaging(sent) };
};

/** Returns the values of the body and of the address's query. */
function bodyOf(message: Message, type: "form" | "json" = "form"): Record<string, unknown> {
  expectType(message, type);
  const text = message.body.toString();
  const body = type === "json" ? parseRecord(text) : formRecord(new URLSearchParams(text));
  return { ...formRecord(message.query), ...body };
}
