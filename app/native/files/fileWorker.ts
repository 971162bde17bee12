import { idleTimeout } from "../idleTimeout";
import type { FetchAnswer, FetchProgress, FetchRequest } from "./fetchMessages";
import { fileDirectory, fileLockName, openInPlace, type SyncAccessHandle } from "./fileAccess";
import { writeVersion, readVersion } from "./fileVersions";
import { limitConcurrency } from "./limitConcurrency";
import { rangeReply, type FileVersion, type RangeReply } from "./rangeReply";

const PROGRESS_INTERVAL_MS = 1000;
/** A download is stopped if no data arrives for this time, because other downloads wait for its end. */
const IDLE_TIMEOUT_MS = 60_000;
const PIECE_BYTES = 1 << 18;
/** Runs three downloads at a time. Browsers open at most six connections to a host, and a recording that is played meanwhile needs some. */
const withLimit = limitConcurrency(3);

addEventListener("message", async ({ data, ports }: MessageEvent<FetchRequest>) => {
  const port = ports[0]!;
  const abort = new AbortController();
  port.addEventListener("message", () => abort.abort());
  port.start();
  const report = (answer: FetchAnswer) => port.postMessage(answer);
  try {
    const { signal } = abort;
    await navigator.locks.request(fileLockName(data.path), { signal }, () => withLimit(() => fetchRest(data, signal, report), signal));
    report({});
  } catch (error) {
    report({ error: String(error) });
  }
});

type Timeout = ReturnType<typeof idleTimeout>;

async function fetchRest({ address, path }: FetchRequest, signal: AbortSignal, report: (progress: FetchProgress) => void): Promise<void> {
  const [directory, name] = await fileDirectory(path, { create: true });
  const file = await openInPlace(await directory.getFileHandle(name, { create: true }));
  const timeout = idleTimeout(IDLE_TIMEOUT_MS, signal);
  try {
    signal.throwIfAborted();
    const held = file.getSize();
    const { reply, verdict } = await requestRest(address, timeout, held, await readVersion(directory, name));
    if (verdict.action === "complete") return report({ received: held, expected: held, offset: 0 });
    if (verdict.action !== "write" || !reply.body) throw new Error(`Unusable reply ${reply.status}`);
    const { from, version } = verdict;
    file.truncate(from);
    await writeVersion(directory, name, { ...version, contentType: reply.headers.get("Content-Type") ?? undefined });
    const end = await append(file, reply.body, { size: version.size, timeout, report });
    if (version.size !== undefined && end !== version.size) throw new Error(`${end} of ${version.size} bytes`);
    file.flush();
  } finally {
    // Otherwise the rest of an unusable reply would still be loaded.
    timeout.abort();
    timeout.clear();
    file.close();
  }
}

/** Requests the rest of the file from the offset on, or the whole file if the rest doesn't fit the stored part. */
async function requestRest(
  address: string,
  timeout: Timeout,
  offset: number,
  version?: FileVersion,
): Promise<{ reply: Response; verdict: RangeReply }> {
  const reply = await fetch(address, { headers: { Range: `bytes=${offset}-` }, cache: "no-store", signal: timeout.signal });
  timeout.restart();
  const verdict = rangeReply(reply, offset, version);
  if (verdict.action !== "restart") return { reply, verdict };
  await reply.body?.cancel();
  return requestRest(address, timeout, 0);
}

interface AppendOptions {
  /** The size of the whole file in bytes, if the server has sent it. */
  size?: number;
  timeout: Timeout;
  report: (progress: FetchProgress) => void;
}

/** Returns the file's new size. */
async function append(file: SyncAccessHandle, body: ReadableStream<Uint8Array>, options: AppendOptions): Promise<number> {
  const { size, timeout, report } = options;
  const offset = file.getSize();
  const readPiece = pieceReader(body);
  let end = offset;
  let whole = size;
  const progress = () => report({ received: end - offset, expected: whole === undefined ? 0 : whole - offset, offset });
  progress();
  // Keeps reporting while no data arrives, so that screens don't go on showing the last speed.
  const reporting = setInterval(progress, PROGRESS_INTERVAL_MS);
  try {
    for (;;) {
      const piece = await readPiece();
      if (!piece) break;
      timeout.restart();
      if (file.write(piece, { at: end }) < piece.length) throw new DOMException("No room left", "QuotaExceededError");
      end += piece.length;
    }
    whole ??= end;
  } finally {
    clearInterval(reporting);
    // Always reports the end, so that a finished or paused download doesn't stay at an older progress.
    progress();
  }
  return end;
}

/**
 * Returns a function that reads the next piece. If the browser supports it, all pieces share one buffer, so each piece is valid
 * only until the next call. Separate buffers would fill the memory faster than it is freed.
 */
function pieceReader(body: ReadableStream<Uint8Array>): () => Promise<Uint8Array | undefined> {
  try {
    const reader = body.getReader({ mode: "byob" });
    let buffer = new ArrayBuffer(PIECE_BYTES);
    return async () => {
      const { done, value } = await reader.read(new Uint8Array(buffer));
      if (value) buffer = value.buffer;
      return done ? undefined : value;
    };
  } catch {
    const reader = body.getReader();
    return async () => (await reader.read()).value;
  }
}
