/** Splits "/user/7/college/ab12" into the folder, which is made where `create` says so, and the file's name. */
export async function fileDirectory(path: string, { create = false } = {}): Promise<[FileSystemDirectoryHandle, string]> {
  const names = path.split("/").filter(Boolean);
  const name = names.pop();
  if (!name) throw new Error("文件路径为空");
  let directory = await navigator.storage.getDirectory();
  for (const folder of names) directory = await directory.getDirectoryHandle(folder, { create });
  return [directory, name];
}

/** The lock that whoever writes or removes the file holds, in whichever tab. */
export const fileLock = (path: string) => `file:${path}`;

/** The only way to change a file in place that every browser has. It exists in workers alone, and so does its type. */
export interface SyncAccessHandle {
  getSize(): number;
  truncate(size: number): void;
  write(bytes: Uint8Array, options: { at: number }): number;
  flush(): void;
  close(): void;
}

export function openInPlace(file: FileSystemFileHandle): Promise<SyncAccessHandle> {
  const handle = file as FileSystemFileHandle & { createSyncAccessHandle(): Promise<SyncAccessHandle> };
  return whenFree(() => handle.createSyncAccessHandle());
}

/** A closed file, or one whose tab has just been reloaded, stays taken for a moment. */
export async function whenFree<Result>(use: () => Promise<Result>): Promise<Result> {
  const patience = performance.now() + 5000;
  for (;;) {
    try {
      return await use();
    } catch (error) {
      const isTaken = error instanceof DOMException && error.name === "NoModificationAllowedError";
      if (!isTaken || performance.now() > patience) throw error;
      await new Promise((resolve) => setTimeout(resolve, 20));
    }
  }
}
