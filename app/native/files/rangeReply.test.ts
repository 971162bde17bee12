/*
 * Checks the verdict on a server's reply as a table of status, headers and stored version. The
 * first table asks from byte 500, where a stored part exists and its version counts. The second
 * asks from byte 0, where there is nothing to continue and a restart would only repeat the same
 * request.
 */
import { expect, it } from "vitest";
import { rangeReply, type FileVersion } from "./rangeReply";

const half = { "Content-Range": "bytes 500-999/1000" };
const dated = (date: string) => ({ ...half, "Last-Modified": date, ETag: '"a"' });
/**
 * Agrees with `dated("Mon")` in all three marks, so a row that changes one of them shows that a
 * single difference is enough for a restart.
 */
const kept: FileVersion = { size: 1000, lastModified: "Mon", etag: '"a"' };

it.each<[status: number, headers: Record<string, string>, verdict: object, kept?: FileVersion]>([
  [206, half, { action: "write", from: 500, version: { size: 1000 } }],
  [206, { "Content-Range": "bytes 500-999/*" }, { action: "write", from: 500, version: { size: 1000 } }],
  [206, dated("Mon"), { action: "write", from: 500, version: kept }, kept],
  [206, dated("Tue"), { action: "restart" }, kept],
  [206, { ...dated("Mon"), ETag: '"b"' }, { action: "restart" }, kept],
  [206, { "Content-Range": "bytes 500-1099/1100" }, { action: "restart" }, kept],
  [206, { "Content-Range": "bytes 0-999/1000" }, { action: "refuse" }],
  // The server may hide the range from the app.
  [206, { "Content-Length": "500" }, { action: "restart" }],
  [200, { "Content-Length": "1000", ETag: '"b"' }, { action: "write", from: 0, version: { size: 1000, etag: '"b"' } }, kept],
  [200, { "Content-Length": "400", "Content-Encoding": "gzip" }, { action: "write", from: 0, version: {} }],
  [200, { "Content-Type": "text/html; charset=utf-8", "Content-Length": "1000" }, { action: "refuse" }],
  [206, { ...half, "Content-Type": "text/html" }, { action: "refuse" }],
  [416, { "Content-Range": "bytes */500", "Content-Type": "text/html" }, { action: "complete" }],
  [416, { "Content-Range": "bytes */500", ETag: '"b"' }, { action: "restart" }, { size: 500, etag: '"a"' }],
  [416, { "Content-Range": "bytes */400" }, { action: "restart" }],
  [416, {}, { action: "complete" }, { size: 500 }],
  [416, {}, { action: "restart" }],
  [404, { "Content-Length": "20" }, { action: "refuse" }],
])("after a request from byte 500, a %i with %j leads to %j", (status, headers, verdict, known) => {
  // `toEqual` ignores undefined fields, so the rows can leave out the marks that a reply lacks.
  expect(rangeReply({ status, headers: new Headers(headers) }, 500, known)).toEqual(verdict);
});

it.each([
  [206, { "Content-Length": "1000" }, { action: "write", from: 0, version: { size: 1000 } }],
  [416, { "Content-Range": "bytes */0" }, { action: "complete" }],
  [416, {}, { action: "refuse" }],
])("doesn't restart a request for the whole file after a %i with %j", (status, headers, verdict) => {
  // `kept` must be ignored at offset 0. Otherwise the size 0 of the second row would differ from
  // 1000 and be refused.
  expect(rangeReply({ status, headers: new Headers(headers as Record<string, string>) }, 0, kept)).toEqual(verdict);
});
