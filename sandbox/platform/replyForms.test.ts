// @vitest-environment node
import { expect, it } from "vitest";
import { get, getInsurance, multipart, v1, v2, v3, v4, type FilePart, type NoParams } from "@/net/call";
import { replyFormOf } from "./replyForms";
import type { AnyCall } from "./routes";

/**
 * Must agree with the empty page in `replyForms`, which isn't exported. An empty `content` matches
 * only an empty list, since `toMatchObject` also compares the length of arrays.
 */
const page = { content: [], totalElements: 0, totalPages: 0, last: true };

// Each row has the service, a call, the reply without paging and the reply with it. Uploads expect
// null twice because their form ignores `isPaged`.
it.each([
  ["form", v1<NoParams>("/a.json"), { code: 0, value: null }, { code: 0, rows: [], results: 0 }],
  ["gateway", v2<NoParams>("sop", "a.b"), { code: 0, value: null }, { code: 0, rows: [], results: 0 }],
  ["marketing", v3<NoParams>("/a"), { success: true, param: null }, { success: true, param: page }],
  ["marketing GET", get<NoParams>("/a"), { success: true, param: null }, { success: true, param: page }],
  ["insurance", v4<NoParams>("/a"), { statusCode: 0, data: null }, { statusCode: 0, data: page }],
  ["insurance GET", getInsurance<NoParams>("/a"), { statusCode: 0, data: null }, { statusCode: 0, data: page }],
  ["upload", multipart<[FilePart[]]>("/a.json"), { success: true, data: null }, { success: true, data: null }],
])("returns empty replies and empty lists in the form of the %s service", (_service, call, nothing, list) => {
  // The cast drops the parameter types, which differ by row. `replyFormOf` reads only the
  // transport and the options.
  const form = replyFormOf(call as unknown as AnyCall);
  expect(form.empty(false)).toMatchObject(nothing);
  expect(form.empty(true)).toMatchObject(list);
});
