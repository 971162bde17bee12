import { idleTimeout } from "../idleTimeout";

/** The request is aborted if no data arrives for this time. */
const IDLE_TIMEOUT_MS = 15_000;

/** Like `fetch`, but fails if no more data arrives, even while the body is read. A slow file may take any time. */
export async function fetchWithIdleTimeout(address: string, { signal, ...init }: RequestInit = {}): Promise<Response> {
  const timeout = idleTimeout(IDLE_TIMEOUT_MS, signal);
  const reply = await fetch(address, { ...init, signal: timeout.signal }).catch((error: unknown) => {
    timeout.clear();
    throw error;
  });
  const watch = new TransformStream<Uint8Array<ArrayBuffer>, Uint8Array<ArrayBuffer>>({
    transform(piece, rest) {
      timeout.restart();
      rest.enqueue(piece);
    },
    flush: timeout.clear,
  });
  return new Response(reply.body?.pipeThrough(watch), reply);
}
