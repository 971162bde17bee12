/** What to do with a server's reply to a request for the rest of a file. `size` is the whole file's, where it is known. */
export type RangeReply = { action: "append" | "replace"; size?: number } | { action: "complete" } | { action: "refuse" };

export interface ReplyHead {
  status: number;
  headers: Pick<Headers, "get">;
}

/**
 * Only bytes that surely continue the file may be appended: a server that ignores the range sends the whole
 * file again, and one that has no file sends a page that says so.
 */
export function rangeReply({ status, headers }: ReplyHead, offset: number): RangeReply {
  const range = headers.get("Content-Range") ?? "";
  if (status === 206) {
    const [, first, last, size] = /^bytes (\d+)-(\d+)\/(\d+|\*)$/.exec(range) ?? [];
    if (first === undefined || Number(first) !== offset) return { action: "refuse" };
    return { action: "append", size: size === "*" ? Number(last) + 1 : Number(size) };
  }
  if (status === 200) {
    const length = headers.get("Content-Length");
    // Of a packed body the length says how much travels, not how much arrives.
    return { action: "replace", size: length && !headers.get("Content-Encoding") ? Number(length) : undefined };
  }
  return { action: status === 416 && range === `bytes */${offset}` ? "complete" : "refuse" };
}
