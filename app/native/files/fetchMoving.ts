/** A file of which nothing more has come for so long won't come any more. */
const STANDSTILL_MS = 15_000;

/** `fetch` for a file that may take its time: once it stands still, whoever waits for it or reads it hears that it has failed. */
export async function fetchMoving(address: string, { signal, ...init }: RequestInit = {}): Promise<Response> {
  const line = new AbortController();
  signal?.addEventListener("abort", () => line.abort());
  let standstill: ReturnType<typeof setTimeout> | undefined;
  const end = () => clearTimeout(standstill);
  const move = () => {
    end();
    standstill = setTimeout(() => line.abort(), STANDSTILL_MS);
  };
  move();
  const reply = await fetch(address, { ...init, signal: line.signal }).catch((error: unknown) => {
    end();
    throw error;
  });
  const watch = new TransformStream<Uint8Array<ArrayBuffer>, Uint8Array<ArrayBuffer>>({
    transform(piece, rest) {
      move();
      rest.enqueue(piece);
    },
    flush: end,
  });
  return new Response(reply.body?.pipeThrough(watch), reply);
}
