/** Returns the folder and the name of a file such as "/user/7/college/ab12". With `create`, missing folders are created. */
export async function fileDirectory(path: string, { create = false } = {}): Promise<[FileSystemDirectoryHandle, string]> {
  const names = path.split("/").filter(Boolean);
  const name = names.pop();
  if (!name) throw new Error("文件路径为空");
  let directory = await navigator.storage.getDirectory();
  for (const folder of names) directory = await directory.getDirectoryHandle(folder, { create });
  return [directory, name];
}

/** Returns the name of the lock that is held while the file is written or removed, in any tab. */
export const fileLockName = (path: string) => `file:${path}`;

/** Changes a file in place. All browsers support this, but only in workers, so TypeScript's types for pages don't contain it. */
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

/** Repeats `use` until the file is free. Files stay locked for a moment after they were closed or their tab was reloaded. */
export async function whenFree<Result>(use: () => Promise<Result>): Promise<Result> {
  const deadline = performance.now() + 5000;
  for (;;) {
    try {
      return await use();
    } catch (error) {
      const isTaken = error instanceof DOMException && error.name === "NoModificationAllowedError";
      if (!isTaken || performance.now() > deadline) throw error;
      await new Promise((resolve) => setTimeout(resolve, 20));
    }
  }
}
