import { idleTimeout } from "../idleTimeout";

/** A file of which nothing more has come for so long won't come any more. */
const STANDSTILL_MS = 15_000;

/** `fetch` for a file that may take its time: once it stands still, whoever waits for it or reads it hears that it has failed. */
export async function fetchWithIdleTimeout(address: string, { signal, ...init }: RequestInit = {}): Promise<Response> {
  const line = idleTimeout(STANDSTILL_MS, signal);
  const reply = await fetch(address, { ...init, signal: line.signal }).catch((error: unknown) => {
    line.clear();
    throw error;
  });
  const watch = new TransformStream<Uint8Array<ArrayBuffer>, Uint8Array<ArrayBuffer>>({
    transform(piece, rest) {
      line.restart();
      rest.enqueue(piece);
    },
    flush: line.clear,
  });
  return new Response(reply.body?.pipeThrough(watch), reply);
}
