import { idleTimeout } from "../idleTimeout";
import { fetchPage, settingsIn } from "./appPage";
import { PAGE, cacheNameOf } from "./buildCaches";
import { storedBuilds } from "./storedBuilds";

/** The newest build, as the update server describes it in `build.json`. */
export interface Build {
  commitId: string;
  /** All files except for the page. */
  files: BuildFile[];
  /** If true, the adviser can't postpone the update. */
  isMandatory?: boolean;
}

interface BuildFile {
  /** Relative to the page's address. */
  path: string;
  /** The size in bytes. */
  size: number;
  /** The digest of the content, such as "sha256-…". */
  integrity: string;
}

export interface DownloadProgress {
  receivedBytes: number;
  totalBytes: number;
}

interface DownloadOptions {
  onProgress?: (progress: DownloadProgress) => void;
  /** The number of files that are downloaded at the same time. By default some connections stay free for the app's own requests. */
  concurrency?: number;
}

/** The download fails if no data arrives for this time. */
const IDLE_TIMEOUT_MS = 15_000;

/** Returns whether only the PDF viewer needs the file. Such files are more than half of a build, and are downloaded last. */
const isOfPdfViewer = ({ path }: BuildFile) => /\/(openPdf|pdfWorker|openjpeg|jbig2|qcms)|\.(bcmap|pfb|ttf)$/.test(path);

export function isBuild(value: unknown): value is Build {
  const { commitId, files } = (value ?? {}) as Partial<Record<keyof Build, unknown>>;
  return typeof commitId === "string" && commitId !== "" && Array.isArray(files) && files.every(isFile);
}

function isFile(value: unknown): value is BuildFile {
  const { path, size, integrity } = (value ?? {}) as Partial<Record<keyof BuildFile, unknown>>;
  // Without such a digest the file couldn't be checked.
  return typeof path === "string" && typeof size === "number" && /^sha(256|384|512)-./.test(String(integrity));
}

/**
 * Downloads a build to its cache or, without service workers, to the browser's HTTP cache. Files that the phone already has
 * aren't loaded again. Rejects if a file is missing or damaged.
 */
export async function downloadBuild({ commitId, files }: Build, options?: DownloadOptions): Promise<void> {
  if (!storedBuilds.isPossible()) return fetchFiles(files, options);
  // Without the worker, the stored files would never be used.
  await storedBuilds.startWorker();
  await storedBuilds.lock(commitId);
  await storedBuilds.deleteUnused();
  const cache = await caches.open(cacheNameOf(commitId));
  try {
    await fetchFiles(files, { ...options, onFile: (address, reply) => cache.put(address, reply) });
  } catch (error) {
    // Frees the space if the phone is full. After any other failure, the files that have arrived are kept for the next attempt.
    if (isOutOfSpace(error) && !(await storedBuilds.isComplete(commitId))) await caches.delete(cacheNameOf(commitId));
    throw error;
  }
  const page = await fetchPage();
  if (settingsIn(await page.clone().text())?.app?.commitId !== commitId) throw new Error("更新包校验失败");
  // The page is stored last, because a cache that contains a page counts as complete.
  await cache.put(PAGE, page);
}

/** Returns whether something couldn't be stored because the phone is full. */
export function isOutOfSpace(error: unknown): boolean {
  const { name, cause } = error as Error;
  return name === "QuotaExceededError" || (cause as Error | undefined)?.name === "QuotaExceededError";
}

/** Loads files of a build into the browser's HTTP cache, and passes them to `onFile`. */
export async function fetchFiles(
  files: readonly BuildFile[],
  { onProgress, concurrency = 4, onFile }: DownloadOptions & { onFile?: (address: string, reply: Response) => Promise<void> } = {},
): Promise<void> {
  const totalBytes = files.reduce((sum, { size }) => sum + size, 0);
  let receivedBytes = 0;
  const timeout = idleTimeout(IDLE_TIMEOUT_MS);
  const onReceived = (bytes: number) => {
    timeout.restart();
    receivedBytes += bytes;
    onProgress?.({ receivedBytes, totalBytes });
  };
  const remainingFiles = sharedIterator(files.toSorted((one, other) => Number(isOfPdfViewer(one)) - Number(isOfPdfViewer(other))));
  const fetchNext = async () => {
    for (const file of remainingFiles) {
      const { href, origin } = new URL(file.path, document.baseURI);
      if (origin !== location.origin) throw new Error("更新包来源有误");
      const reply = await fetchFile(href, file.integrity, timeout.signal, onReceived);
      await onFile?.(href, reply);
    }
  };
  try {
    await Promise.all(Array.from({ length: concurrency }, fetchNext));
  } catch (error) {
    timeout.abort();
    throw error;
  } finally {
    timeout.clear();
  }
}

async function fetchFile(
  address: string,
  integrity: string,
  signal: AbortSignal,
  onReceived: (bytes: number) => void,
  cache: RequestCache = "default",
): Promise<Response> {
  // The digest is checked below, not by `fetch`: with `integrity`, the browser would return the content only after loading the
  // whole file, so there would be no progress. In pages without TLS, only the browser can check it.
  const canCheck = globalThis.isSecureContext;
  const reply = await fetch(address, { integrity: canCheck ? "" : integrity, priority: "low", signal, cache });
  const byteCounter = new TransformStream<Uint8Array<ArrayBuffer>, Uint8Array<ArrayBuffer>>({
    transform(chunk, controller) {
      onReceived(chunk.length);
      controller.enqueue(chunk);
    },
  });
  const content = await new Response(reply.body?.pipeThrough(byteCounter)).arrayBuffer();
  if (reply.ok && (!canCheck || (await hasDigest(content, integrity)))) return new Response(content, reply);
  if (cache === "reload") throw new Error("更新包校验失败");
  // Loads the file again without the browser's cache, which may contain an error from a time when the server didn't have the file yet.
  onReceived(-content.byteLength);
  return fetchFile(address, integrity, signal, onReceived, "reload");
}

async function hasDigest(content: ArrayBuffer, integrity: string): Promise<boolean> {
  const [, bits, expected] = /^sha(\d+)-(.+)$/.exec(integrity)!;
  const digest = new Uint8Array(await crypto.subtle.digest(`SHA-${bits}`, content));
  return btoa(String.fromCharCode(...digest)) === expected;
}

/**
 * Returns an iterator that several parallel loops share. When one loop fails, the iterator ends, so that the others stop, too.
 * The iterator of an array would continue.
 */
function* sharedIterator<Item>(items: readonly Item[]): Generator<Item> {
  yield* items;
}
