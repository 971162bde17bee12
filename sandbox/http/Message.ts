import type { IncomingHttpHeaders, IncomingMessage } from "node:http";

const MAX_BODY_BYTES = 100 * 1024 * 1024;

/** A request with its whole body. */
export interface Message {
  method: string;
  /** The address as it was received, with its query. */
  url: string;
  /** The path. Repeated slashes, which some of the app's addresses have, are reduced to one. */
  path: string;
  query: URLSearchParams;
  headers: IncomingHttpHeaders;
  body: Buffer;
}

export async function readMessage(request: IncomingMessage): Promise<Message> {
  const { method = "GET", url = "/", headers } = request;
  return { method, url, ...splitUrl(url), headers, body: await readBody(request) };
}

export function splitUrl(url: string): { path: string; query: URLSearchParams } {
  const [path = "/", ...query] = url.split("?");
  return { path: path.replace(/\/{2,}/g, "/"), query: new URLSearchParams(query.join("?")) };
}

async function readBody(request: IncomingMessage): Promise<Buffer> {
  const parts: Buffer[] = [];
  let size = 0;
  for await (const part of request as AsyncIterable<Buffer>) {
    size += part.length;
    if (size > MAX_BODY_BYTES) throw new Error("The request's body is too large.");
    parts.push(part);
  }
  return Buffer.concat(parts);
}
