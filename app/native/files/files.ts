import { createWorkerClient } from "./createWorkerClient";
import type { FetchAnswer, FetchProgress, FetchRequest } from "./fetchMessages";
import { fileDirectory, fileLock, whenFree } from "./fileAccess";
import { readVersion, versionName } from "./fileVersions";
import { recordingType } from "./recordingType";

const line = createWorkerClient<FetchRequest, FetchAnswer>(
  () => new Worker(new URL("./fileWorker.ts", import.meta.url), { type: "module" }),
);

export interface RunningFetch {
  /** Settles when the file is closed: resolves with a whole file, rejects with what got in the way. */
  finished: Promise<void>;
  cancel(): void;
}

/**
 * The phone's file system, for files too large to be held in memory: here they grow as they arrive. Without this
 * facility every file is missing and no fetch succeeds.
 */
export const files = {
  documentsDirectory: "/documents",

  /** In bytes; 0 for a file that can't be read. */
  async size(path: string): Promise<number> {
    try {
      const [directory, name] = await fileDirectory(path);
      return (await (await directory.getFileHandle(name)).getFile()).size;
    } catch {
      return 0;
    }
  },

  /** For reading: `URL.createObjectURL` makes it playable without loading it. */
  async open(path: string): Promise<Blob> {
    const [directory, name] = await fileDirectory(path);
    const file = await (await directory.getFileHandle(name)).getFile();
    const version = await readVersion(directory, name);
    // iPhones before iOS 18 play nothing without a type.
    return file.slice(0, file.size, await recordingType(file, version?.contentType));
  },

  /** Waits until nobody writes to the file. One that isn't there counts as removed. */
  async remove(path: string): Promise<void> {
    try {
      await navigator.locks.request(fileLock(path), async () => {
        const [directory, name] = await fileDirectory(path);
        const remove = (entry: string) => whenFree(() => directory.removeEntry(entry));
        await Promise.allSettled([name, versionName(name)].map(remove));
      });
    } catch {
      // What can't be removed takes room and does no other harm.
    }
  },

  /** Continues the file with the rest of what lies at the address. One fetch at a time writes to a file; others wait. */
  fetch(address: string, path: string, onProgress: (progress: FetchProgress) => void): RunningFetch {
    let cancel = () => {};
    const finished = new Promise<void>((resolve, reject) => {
      const onAnswer = (answer: FetchAnswer) => {
        if ("received" in answer) return onProgress(answer);
        conversation.end();
        if (answer.error === undefined) resolve();
        else reject(new Error(answer.error));
      };
      const conversation = line({ address, path }, onAnswer, reject);
      cancel = () => conversation.send("cancel");
    });
    return { finished, cancel };
  },

  /** Whether a fetch writes to the file, in whichever tab. */
  async isBeingWritten(path: string): Promise<boolean> {
    const held = (await navigator.locks?.query())?.held ?? [];
    return held.some(({ name }) => name === fileLock(path));
  },

  async whenUnused(path: string): Promise<void> {
    await navigator.locks.request(fileLock(path), () => {});
  },
};
