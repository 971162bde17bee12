import { formRecord } from "./formRecord";
import type { Protocol } from "./Protocol";
import { bearerOf, expectChannel, marketingPageOf, pageOf } from "./reading";

/** A GET, with everything in its query. */
export const query: Protocol = (message, { sessions }, call) => {
  if (call.options.channel !== false) expectChannel(message);
  const sent = formRecord(message.query);
  const page = call.options.base === "insApi" ? pageOf(sent) : marketingPageOf(sent);
  return { session: sessions.open(bearerOf(message.headers)), sent, page };
};
