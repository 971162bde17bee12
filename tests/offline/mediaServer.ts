import { createHash } from "node:crypto";
import { createServer, type IncomingMessage, type ServerResponse } from "node:http";
import type { AddressInfo } from "node:net";
import { Readable } from "node:stream";
import { pipeline } from "node:stream/promises";

const BLOCK = 1 << 16;

/** Pseudo-random bytes, equal in every run. Each block gets its own number, so that a missing, repeated or moved one changes the digest. */
const pattern = (() => {
  const bytes = Buffer.alloc(BLOCK);
  for (let index = 0, state = 1; index < BLOCK; index++) {
    state = (Math.imul(state, 1103515245) + 12345) & 0x7fffffff;
    bytes[index] = state >>> 16;
  }
  return bytes;
})();

function blockAt(index: number, edition: number): Buffer {
  const block = Buffer.from(pattern);
  block.writeUInt32BE(index, 0);
  block.writeUInt32BE(edition, 4);
  return block;
}

function* bytesFrom(offset: number, size: number, edition: number): Generator<Buffer> {
  for (let position = offset; position < size; position += BLOCK - (position % BLOCK)) {
    yield blockAt(Math.floor(position / BLOCK), edition).subarray(position % BLOCK, Math.min(BLOCK, size - position + (position % BLOCK)));
  }
}

export function digestOf(size: number, edition = 0): string {
  const digest = createHash("md5");
  for (const bytes of bytesFrom(0, size, edition)) digest.update(bytes);
  return digest.digest("hex");
}

/** A fault in the reply to the next request. */
export interface Mishap {
  /** Stops sending after this many bytes, but leaves the connection open. */
  holdAfter?: number;
  /** 200 sends the whole file instead of the requested part. */
  status?: 200 | 404;
  /** Sends a sign-in page instead of the file, as some public networks do. */
  isCaptive?: boolean;
  /** Hides the header `Content-Range` from pages of other origins. */
  hidesRange?: boolean;
  /** The version of the file. Each has different content. */
  edition?: number;
}

/** Serves generated files from another origin than the page's. Their paths end with their size: "/film/1000000" has a million bytes. */
export async function startMediaServer() {
  const mishaps: Mishap[] = [];
  const ranges: string[] = [];
  const server = createServer((request, response) => {
    response.setHeader("Access-Control-Allow-Origin", "*");
    response.setHeader("Access-Control-Allow-Headers", "Range");
    if (request.method === "OPTIONS") return response.end();
    ranges.push(request.headers.range ?? "");
    return void answer(request, response, mishaps.shift() ?? {});
  });
  await new Promise<void>((resolve) => server.listen(0, "127.0.0.1", resolve));
  return {
    origin: `http://127.0.0.1:${(server.address() as AddressInfo).port}`,
    mishaps,
    /** The `Range` headers of all requests, oldest first. */
    ranges,
    breakConnections: () => server.closeAllConnections(),
    stop() {
      server.close();
      server.closeAllConnections();
    },
  };
}

async function answer(request: IncomingMessage, response: ServerResponse, mishap: Mishap): Promise<void> {
  const { holdAfter = Infinity, status, isCaptive, hidesRange, edition = 0 } = mishap;
  if (!hidesRange) response.setHeader("Access-Control-Expose-Headers", "Content-Range");
  if (isCaptive) return void response.writeHead(200, { "Content-Type": "text/html" }).end("<h1>Sign in to this network</h1>");
  response.setHeader("Last-Modified", new Date(Date.UTC(2024, 0, 1 + edition)).toUTCString());
  if (status === 404) return void response.writeHead(404).end("<h1>Not found</h1>");
  const size = Number(request.url?.split("/").at(-1));
  const requestedOffset = Number(/^bytes=(\d+)-$/.exec(request.headers.range ?? "")?.[1] ?? 0);
  const offset = status === 200 ? 0 : requestedOffset;
  if (offset >= size) return void response.writeHead(416, { "Content-Range": `bytes */${size}` }).end();
  const head = status === 200 ? {} : { "Content-Range": `bytes ${offset}-${size - 1}/${size}` };
  response.writeHead(status ?? 206, { ...head, "Content-Length": size - offset });
  await pipeline(Readable.from(holding(bytesFrom(offset, size, edition), holdAfter)), response).catch(() => {});
}

async function* holding(blocks: Iterable<Buffer>, holdAfter: number): AsyncGenerator<Buffer> {
  let sent = 0;
  for (const bytes of blocks) {
    if (sent >= holdAfter) await new Promise(() => {});
    yield bytes;
    sent += bytes.length;
  }
}
