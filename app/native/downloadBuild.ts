/** What the update server says of the newest build, in `build.json`. */
export interface Build {
  commitId: string;
  /** SHA-256 over the content of all files in their order, in lower-case hexadecimal. */
  digest: string;
  /** In bytes, all files together. */
  size: number;
  /** Paths from the page's own address. */
  files: string[];
  /** The adviser can't put it off. */
  isMandatory?: boolean;
}

export interface DownloadProgress {
  receivedBytes: number;
  totalBytes: number;
}

export function isBuild(value: unknown): value is Build {
  const { commitId, digest, size, files } = (value ?? {}) as Record<string, unknown>;
  const isDescribed = typeof commitId === "string" && commitId !== "" && typeof digest === "string" && typeof size === "number";
  return isDescribed && Array.isArray(files) && files.every((file) => typeof file === "string");
}

/**
 * Brings a build's files into the browser's cache, where the page finds them when it loads again. Rejects
 * unless all of them have come, unharmed.
 */
export async function downloadBuild({ files, size, digest }: Build, onProgress: (progress: DownloadProgress) => void): Promise<void> {
  const parts: Uint8Array<ArrayBuffer>[] = [];
  let receivedBytes = 0;
  for (const file of files) {
    for await (const part of content(file)) {
      parts.push(part);
      receivedBytes += part.length;
      onProgress({ receivedBytes, totalBytes: size });
    }
  }
  const hash = await crypto.subtle.digest("SHA-256", await new Blob(parts).arrayBuffer());
  const received = Array.from(new Uint8Array(hash), (byte) => byte.toString(16).padStart(2, "0")).join("");
  if (received !== digest) throw new Error("更新包校验失败");
}

async function* content(file: string): AsyncGenerator<Uint8Array<ArrayBuffer>> {
  const address = new URL(file, document.baseURI);
  if (address.origin !== location.origin) throw new Error("更新包来源有误");
  const { ok, body } = await fetch(address);
  if (!ok || !body) throw new Error("更新包下载失败");
  const reader = body.getReader();
  for (let part = await reader.read(); !part.done; part = await reader.read()) yield part.value;
}
