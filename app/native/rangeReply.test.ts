/*
 * Compares the verdicts on a table of replies to a request for a file's rest from byte 500.
 */
import { expect, it } from "vitest";
import { rangeReply } from "./rangeReply";

// With `*` as the total, the size follows from the last byte: 999 + 1 = 1000. A 416 means complete
// only if the server's file has exactly the 500 bytes already held.
it.each([
  [206, { "Content-Range": "bytes 500-999/1000" }, { action: "append", size: 1000 }],
  [206, { "Content-Range": "bytes 500-999/*" }, { action: "append", size: 1000 }],
  [206, { "Content-Range": "bytes 0-999/1000" }, { action: "refuse" }],
  [206, {}, { action: "refuse" }],
  [200, { "Content-Length": "1000" }, { action: "replace", size: 1000 }],
  [200, { "Content-Length": "400", "Content-Encoding": "gzip" }, { action: "replace", size: undefined }],
  [416, { "Content-Range": "bytes */500" }, { action: "complete" }],
  [416, { "Content-Range": "bytes */400" }, { action: "refuse" }],
  [404, { "Content-Length": "20" }, { action: "refuse" }],
])("takes a %i with %j, asked from byte 500, for %j", (status, headers, verdict) => {
  expect(rangeReply({ status, headers: new Headers(headers as Record<string, string>) }, 500)).toEqual(verdict);
});
