import { openInPlace } from "./fileAccess";
import type { FileVersion } from "./rangeReply";

/** Beside a file from a server lies of which version it is, so that it is never continued with another one's rest. */
export const versionName = (name: string) => `${name}.version`;

/** Nothing for a file from before versions were kept, or one whose note was cut off. */
export async function readVersion(directory: FileSystemDirectoryHandle, name: string): Promise<FileVersion | undefined> {
  try {
    const file = await (await directory.getFileHandle(versionName(name))).getFile();
    return JSON.parse(await file.text()) as FileVersion;
  } catch {
    return undefined;
  }
}

export async function keepVersion(directory: FileSystemDirectoryHandle, name: string, version: FileVersion): Promise<void> {
  const file = await openInPlace(await directory.getFileHandle(versionName(name), { create: true }));
  try {
    file.truncate(0);
    file.write(new TextEncoder().encode(JSON.stringify(version)), { at: 0 });
  } finally {
    file.close();
  }
}
