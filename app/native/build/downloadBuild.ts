import { fetchPage, settingsIn } from "./appPage";
import { PAGE, storeOf } from "./buildStores";
import { keptBuild } from "./keptBuild";

/** What the update server says of the newest build, in `build.json`. */
export interface Build {
  commitId: string;
  /** All but the page. */
  files: BuildFile[];
  /** The adviser can't put it off. */
  isMandatory?: boolean;
}

interface BuildFile {
  /** From the page's own address. */
  path: string;
  /** In bytes. */
  size: number;
  /** What the browser checks the content against, such as "sha256-…". */
  integrity: string;
}

export interface DownloadProgress {
  receivedBytes: number;
  totalBytes: number;
}

/** Leaves connections free for what the adviser does meanwhile. */
const AT_ONCE = 4;

export function isBuild(value: unknown): value is Build {
  const { commitId, files } = (value ?? {}) as Partial<Record<keyof Build, unknown>>;
  return typeof commitId === "string" && commitId !== "" && Array.isArray(files) && files.every(isFile);
}

function isFile(value: unknown): value is BuildFile {
  const { path, size, integrity } = (value ?? {}) as Partial<Record<keyof BuildFile, unknown>>;
  // Browsers don't check what they can't read.
  return typeof path === "string" && typeof size === "number" && /^sha(256|384|512)-./.test(String(integrity));
}

/**
 * Puts a build into its store, or into the browser's own cache where there are no stores. Files that the phone has
 * from an earlier build or start aren't fetched again. Rejects unless all have come, unharmed.
 */
export async function downloadBuild({ commitId, files }: Build, onProgress?: (progress: DownloadProgress) => void): Promise<void> {
  if (!keptBuild.isPossible()) return fetchFiles(files, onProgress);
  // Without somebody to hand them out there is no use in keeping files.
  await keptBuild.startWorker();
  keptBuild.hold(commitId);
  const store = await caches.open(storeOf(commitId));
  await fetchFiles(files, onProgress, (address, reply) => store.put(address, reply));
  const page = await fetchPage();
  if (settingsIn(await page.clone().text())?.app?.commitId !== commitId) throw new Error("更新包校验失败");
  // Last of all: a store with a page is whole.
  await store.put(PAGE, page);
}

/** Brings files of a build into the browser's own cache, and wherever `keep` puts them. */
export async function fetchFiles(
  files: readonly BuildFile[],
  onProgress?: (progress: DownloadProgress) => void,
  keep?: (address: string, reply: Response) => Promise<void>,
): Promise<void> {
  const totalBytes = files.reduce((sum, { size }) => sum + size, 0);
  let receivedBytes = 0;
  const waiting = handOut(files);
  const fetchNext = async () => {
    for (const { path, size, integrity } of waiting) {
      const { href, origin } = new URL(path, document.baseURI);
      if (origin !== location.origin) throw new Error("更新包来源有误");
      const reply = await fetch(href, { integrity, priority: "low" });
      if (!reply.ok) throw new Error("更新包下载失败");
      await keep?.(href, reply);
      receivedBytes += size;
      onProgress?.({ receivedBytes, totalBytes });
    }
  };
  await Promise.all(Array.from({ length: AT_ONCE }, fetchNext));
}

/** One row for all who fetch. Unlike the list's own, it ends for all when one of them fails. */
function* handOut<Item>(items: readonly Item[]): Generator<Item> {
  yield* items;
}
