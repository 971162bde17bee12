/*
 * Reads a GET request: checks the channel unless the call opts out, collects the query's values,
 * and takes the paging rules from the service, the session from the bearer token.
 */
import { formRecord } from "./formRecord";
import type { Protocol } from "./Protocol";
import { bearerOf, expectChannel, readMarketingPaging, readPaging } from "./requestParts";

/** A GET request, with all values in its query. */
export const query: Protocol = (message, { sessions }, call) => {
  if (call.options.channel !== false) expectChannel(message);
  const sent = formRecord(message.query);
  const page = call.options.base === "insApi" ? readPaging(sent) : readMarketingPaging(sent);
  return { session: sessions.authenticate(bearerOf(message.headers)), sent, page };
};
