import { createWorkerClient } from "./createWorkerClient";
import type { FetchAnswer, FetchProgress, FetchRequest } from "./fetchMessages";
import { fileDirectory, fileLockName, whenFree } from "./fileAccess";
import { readVersion, versionName } from "./fileVersions";
import { recordingType } from "./recordingType";

const sendToWorker = createWorkerClient<FetchRequest, FetchAnswer>(
  () => new Worker(new URL("./fileWorker.ts", import.meta.url), { type: "module" }),
);

export interface RunningFetch {
  /** Resolves when the file is complete and closed. Rejects if the download has failed or was cancelled. */
  finished: Promise<void>;
  cancel(): void;
}

/**
 * Stores files that may be too large for the memory. Downloads are written to them piece by piece. In browsers without a file
 * system, every file is missing and all downloads fail.
 */
export const files = {
  documentsDirectory: "/documents",

  /** Returns the size in bytes, or 0 if the file can't be read. */
  async size(path: string): Promise<number> {
    try {
      const [directory, name] = await fileDirectory(path);
      return (await (await directory.getFileHandle(name)).getFile()).size;
    } catch {
      return 0;
    }
  },

  /** Returns the file for reading. With `URL.createObjectURL` it can be played without loading all of it. */
  async open(path: string): Promise<Blob> {
    const [directory, name] = await fileDirectory(path);
    const file = await (await directory.getFileHandle(name)).getFile();
    const version = await readVersion(directory, name);
    // Without a type, iPhones before iOS 18 can't play the file.
    return file.slice(0, file.size, await recordingType(file, version?.contentType));
  },

  /** Removes the file, after a running download has ended. Never rejects. */
  async remove(path: string): Promise<void> {
    try {
      await navigator.locks.request(fileLockName(path), async () => {
        const [directory, name] = await fileDirectory(path);
        const remove = (entry: string) => whenFree(() => directory.removeEntry(entry));
        await Promise.allSettled([name, versionName(name)].map(remove));
      });
    } catch {
      // A file that can't be removed only takes up space.
    }
  },

  /** Downloads the part that the file doesn't contain yet. Only one download at a time writes to a file, the others wait. */
  fetch(address: string, path: string, onProgress: (progress: FetchProgress) => void): RunningFetch {
    let cancel = () => {};
    const finished = new Promise<void>((resolve, reject) => {
      const onAnswer = (answer: FetchAnswer) => {
        if ("received" in answer) return onProgress(answer);
        conversation.end();
        if (answer.error === undefined) resolve();
        else reject(new Error(answer.error));
      };
      const conversation = sendToWorker({ address, path }, onAnswer, reject);
      cancel = () => conversation.send("cancel");
    });
    return { finished, cancel };
  },

  /** Returns whether the file is being written or removed, in any tab. */
  async isBeingWritten(path: string): Promise<boolean> {
    const held = (await navigator.locks?.query())?.held ?? [];
    return held.some(({ name }) => name === fileLockName(path));
  },

  async whenUnused(path: string): Promise<void> {
    await navigator.locks.request(fileLockName(path), () => {});
  },
};
