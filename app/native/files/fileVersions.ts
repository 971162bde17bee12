import { openInPlace } from "./fileAccess";
import type { FileVersion } from "./rangeReply";

/** The version of a downloaded file. It is stored beside the file, under the name that `versionName` returns. */
export interface StoredVersion extends FileVersion {
  /** The server's `Content-Type`. Missing for files that were stored by earlier builds. */
  contentType?: string;
}

export const versionName = (name: string) => `${name}.version`;

/** Returns undefined if the version is damaged, or missing as for files of earlier builds. */
export async function readVersion(directory: FileSystemDirectoryHandle, name: string): Promise<StoredVersion | undefined> {
  try {
    const file = await (await directory.getFileHandle(versionName(name))).getFile();
    return JSON.parse(await file.text()) as StoredVersion;
  } catch {
    return undefined;
  }
}

export async function writeVersion(directory: FileSystemDirectoryHandle, name: string, version: StoredVersion): Promise<void> {
  const file = await openInPlace(await directory.getFileHandle(versionName(name), { create: true }));
  try {
    file.truncate(0);
    file.write(new TextEncoder().encode(JSON.stringify(version)), { at: 0 });
  } finally {
    file.close();
  }
}
