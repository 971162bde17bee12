import type { IncomingMessage, ServerResponse } from "node:http";
import { setTimeout as pause } from "node:timers/promises";
import type { StoredObject } from "../platform/Platform";

const TICKS_PER_SECOND = 5;

/**
 * Sends a file, or only the part that the request asks for. Players ask for a part to jump to a position, and phones to
 * resume a download. `pace` returns the number of bytes to send in a second.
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

/** Sends `pace()` bytes a second. When `pace` returns undefined, the rest is sent at once. */
async function sendSlowly(response: ServerResponse, content: Buffer, pace: () => number | undefined): Promise<void> {
  let sent = 0;
  for (let speed = pace(); speed && sent < content.length && !response.destroyed; speed = pace()) {
    const next = sent + Math.ceil(speed / TICKS_PER_SECOND);
    response.write(content.subarray(sent, next));
    sent = next;
    await pause(1000 / TICKS_PER_SECOND);
  }
  response.end(content.subarray(sent));
}
