/** What tells one version of a server's file from another, as far as the server lets the app read it. */
export interface FileVersion {
  /** Of the whole file, in bytes. */
  size?: number;
  etag?: string;
  lastModified?: string;
}

/** What to do with a server's reply to a request for the rest of a file. */
export type RangeReply =
  /** The body belongs into the file from this byte on. */
  | { action: "write"; from: number; version: FileVersion }
  | { action: "complete" }
  /** What the phone has can't be continued: ask again, for the whole file. */
  | { action: "restart" }
  | { action: "refuse" };

export interface ReplyHead {
  status: number;
  headers: Pick<Headers, "get">;
}

/**
 * Only bytes that surely continue the file may be appended. A server that ignores the range sends the whole file
 * again, one that has none sends a page that says so, as does a network that wants a sign-in first, and the file
 * may have changed since its first part came: of which version that is, `kept` tells.
 */
export function rangeReply({ status, headers }: ReplyHead, offset: number, kept: FileVersion = {}): RangeReply {
  const isPage = /^text\/html\b/i.test(headers.get("Content-Type") ?? "");
  // Before the first byte any version will do.
  const known = offset > 0 ? kept : {};
  if (status === 416) return noRest(headers, offset, known);
  if (status === 206 && !isPage) return rest(headers, offset, known);
  if (status === 200 && !isPage) return wholeFile(headers);
  return { action: "refuse" };
}

function wholeFile(headers: ReplyHead["headers"]): RangeReply {
  const length = headers.get("Content-Length");
  // Of a packed body the length says how much travels, not how much arrives.
  const size = length && !headers.get("Content-Encoding") ? Number(length) : undefined;
  return { action: "write", from: 0, version: versionOf(headers, size) };
}

function rest(headers: ReplyHead["headers"], offset: number, known: FileVersion): RangeReply {
  const [, first, last, size] = /^bytes (\d+)-(\d+)\/(\d+|\*)$/.exec(headers.get("Content-Range") ?? "") ?? [];
  // Other hosts may keep the range from the app: then only the whole file is sure to fit.
  if (first === undefined) return offset > 0 ? { action: "restart" } : wholeFile(headers);
  if (Number(first) !== offset) return { action: "refuse" };
  const version = versionOf(headers, size === "*" ? Number(last) + 1 : Number(size));
  return isOther(version, known) ? { action: "restart" } : { action: "write", from: offset, version };
}

/** The server has nothing from the offset on. */
function noRest(headers: ReplyHead["headers"], offset: number, known: FileVersion): RangeReply {
  const [, named] = /^bytes \*\/(\d+)$/.exec(headers.get("Content-Range") ?? "") ?? [];
  const version = versionOf(headers, named === undefined ? known.size : Number(named));
  if (version.size === offset && !isOther(version, known)) return { action: "complete" };
  return { action: offset > 0 ? "restart" : "refuse" };
}

function versionOf(headers: ReplyHead["headers"], size: number | undefined): FileVersion {
  return { size, etag: headers.get("ETag") ?? undefined, lastModified: headers.get("Last-Modified") ?? undefined };
}

/** What either of them lacks tells nothing. */
function isOther(version: FileVersion, known: FileVersion): boolean {
  return (["size", "etag", "lastModified"] as const).some(
    (mark) => version[mark] !== undefined && known[mark] !== undefined && version[mark] !== known[mark],
  );
}
