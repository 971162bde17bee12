import type { IncomingMessage, ServerResponse } from "node:http";
import type { StoredObject } from "../platform/Platform";
import { sendSlowly } from "./sendSlowly";

/**
 * Sends a file, or the part that was asked for: players jump to a place, and an interrupted download goes on where
 * it stopped. `pace` says how many bytes may go in a second.
 */
export async function sendRange(
  { type, content }: StoredObject,
  request: IncomingMessage,
  response: ServerResponse,
  pace: () => number | undefined = () => undefined,
): Promise<void> {
  const headers = { "Content-Type": type, "X-Content-Type-Options": "nosniff", "Accept-Ranges": "bytes" };
  const [, from, to] = /^bytes=(\d+)-(\d*)$/.exec(request.headers.range ?? "") ?? [];
  if (from === undefined) {
    response.writeHead(200, { ...headers, "Content-Length": content.length });
    return sendSlowly(response, content, pace);
  }
  const start = Number(from);
  const end = Math.min(to ? Number(to) : Infinity, content.length - 1);
  if (start > end) {
    response.writeHead(416, { "Content-Range": `bytes */${content.length}` }).end();
    return;
  }
  const part = content.subarray(start, end + 1);
  const range = `bytes ${start}-${end}/${content.length}`;
  response.writeHead(206, { ...headers, "Content-Range": range, "Content-Length": part.length });
  return sendSlowly(response, part, pace);
}
