/** Identifies the version of a file on the server. Headers that the server hides from the app are missing. */
export interface FileVersion {
  /** The size of the whole file in bytes. */
  size?: number;
  etag?: string;
  lastModified?: string;
}

/** The action that follows from a server's reply to a request for the rest of a file. */
export type RangeReply =
  /** Write the body to the file from this byte on. */
  | { action: "write"; from: number; version: FileVersion }
  | { action: "complete" }
  /** The stored part can't be continued. Request the whole file. */
  | { action: "restart" }
  | { action: "refuse" };

export interface ReplyHead {
  status: number;
  headers: Pick<Headers, "get">;
}

/**
 * Decides what to do with a reply, so that only bytes of the same file are appended. A server may ignore the range and send the
 * whole file, or send a page with an error. A network may send its sign-in page. And the file may have changed since its first
 * part was stored. `storedVersion` is the version of that part.
 */
export function rangeReply({ status, headers }: ReplyHead, offset: number, storedVersion: FileVersion = {}): RangeReply {
  const isPage = /^text\/html\b/i.test(headers.get("Content-Type") ?? "");
  // Without a stored part, any version fits.
  const known = offset > 0 ? storedVersion : {};
  if (status === 416) return noRest(headers, offset, known);
  if (status === 206 && !isPage) return rest(headers, offset, known);
  if (status === 200 && !isPage) return wholeFile(headers);
  return { action: "refuse" };
}

function wholeFile(headers: ReplyHead["headers"]): RangeReply {
  const length = headers.get("Content-Length");
  // The length of a compressed body isn't the size of the file.
  const size = length && !headers.get("Content-Encoding") ? Number(length) : undefined;
  return { action: "write", from: 0, version: versionOf(headers, size) };
}

function rest(headers: ReplyHead["headers"], offset: number, known: FileVersion): RangeReply {
  const [, first, last, size] = /^bytes (\d+)-(\d+)\/(\d+|\*)$/.exec(headers.get("Content-Range") ?? "") ?? [];
  // The server may hide `Content-Range` from the app. If so, only a reply with the whole file can be stored safely.
  if (first === undefined) return offset > 0 ? { action: "restart" } : wholeFile(headers);
  if (Number(first) !== offset) return { action: "refuse" };
  const version = versionOf(headers, size === "*" ? Number(last) + 1 : Number(size));
  return isOther(version, known) ? { action: "restart" } : { action: "write", from: offset, version };
}

/** Handles a reply that says that the server has no data from the offset on. */
function noRest(headers: ReplyHead["headers"], offset: number, known: FileVersion): RangeReply {
  const [, named] = /^bytes \*\/(\d+)$/.exec(headers.get("Content-Range") ?? "") ?? [];
  const version = versionOf(headers, named === undefined ? known.size : Number(named));
  if (version.size === offset && !isOther(version, known)) return { action: "complete" };
  return { action: offset > 0 ? "restart" : "refuse" };
}

function versionOf(headers: ReplyHead["headers"], size: number | undefined): FileVersion {
  return { size, etag: headers.get("ETag") ?? undefined, lastModified: headers.get("Last-Modified") ?? undefined };
}

/** Ignores fields that are missing in one of the versions. */
function isOther(version: FileVersion, known: FileVersion): boolean {
  return (["size", "etag", "lastModified"] as const).some(
    (mark) => version[mark] !== undefined && known[mark] !== undefined && version[mark] !== known[mark],
  );
}
