/*
 * Tests the functions that build a list's query, read the reply and merge its rows. They work
 * without components or requests: a test passes the content returned for one page as `held` for
 * the next, as paging does.
 */
import { expect, test } from "vitest";
import type { AnyList } from "./FlatListProps";
import { isSuccess, type ListRows, mergePage, pageQuery, payloadOf, errorTextOf, withoutRows } from "./listRows";

/**
 * Needed only as an argument that `mergePage` hands on to `formatData`.
 */
const api = async () => ({});
const nothing: ListRows = { data: [], merged: [], payload: null, empty: false };
const merge = (list: AnyList, payload: unknown, page = 1, held = nothing) => mergePage(list, api, payload, page, held);
/**
 * Exactly `PAGE_SIZE` rows, so that `many.slice(1)`, with 19, is just too short for a full page.
 */
const many = Array.from({ length: 20 }, (_, index) => index);

test("builds the query in the form of the service", () => {
  // The caller's parameters are spread last, so 50 replaces the default page size of 20.
  expect(pageQuery({}, 3, "t", { pageSize: 50, name: "陈" })).toEqual({ pageNo: 3, pageSize: 50, token: "t", name: "陈" });
  // With `leads`, the page is added after the parameters, so 0 wins over 7, and `pageNo` is
  // dropped.
  expect(pageQuery({ leads: true }, 0, null, { page: 7, pageNo: 7 })).toEqual({ page: 0, pageSize: 20, token: null });
});

test.each([
  [{}, { success: true, data: ["a"] }, { success: false, msg: "忙" }],
  [{ leads: true }, { success: true, param: ["a"] }, { success: false, msg: "忙" }],
  [{ insurance: true }, { statusCode: 0, data: ["a"] }, { statusCode: 500, errorMsg: "忙" }],
  [
    { insurance: true, leads: true },
    { statusCode: 0, param: ["a"] },
    { success: false, msg: "忙" },
  ],
])("reads the replies to a list with %o", (form, reply, refusal) => {
  expect([isSuccess(form, reply), payloadOf(form, reply)]).toEqual([true, ["a"]]);
  // The last refusal has neither `statusCode` nor `errorMsg`: undefined isn't 0, and the text
  // falls back to `msg`.
  expect([isSuccess(form, refusal), errorTextOf(form, refusal)]).toEqual([false, "忙"]);
});

test("inserts fixed rows before every page, and the closing row once at the end", () => {
  const list: AnyList = { fixedData: ["新建"], fixedFooterData: { type: "end" } };
  const first = merge(list, ["a"]).content;
  expect(first.data).toEqual(["新建", "a", { type: "end" }]);
  // The closing row of page 1 is filtered out by its `type` and added again after "b".
  expect(merge(list, ["b"], 2, first).content.data).toEqual(["新建", "a", "新建", "b", { type: "end" }]);
  // Emptiness is decided before the closing row is added, so that row never stands alone.
  expect(merge({ fixedFooterData: { type: "end" } }, undefined).content).toMatchObject({ data: [], empty: true });
});

test("counts only the reply's own rows to decide whether there are more pages", () => {
  expect(merge({}, many).hasMore).toBe(true);
  // There are 20 entries to draw, but only 19 came from the service.
  expect(merge({ fixedData: ["新建"] }, many.slice(1)).hasMore).toBe(false);
  expect(merge({ formatData: () => many }, { list: [] }).hasMore).toBe(true);
  // `formatData` dropped one of 20 rows. The larger count, 20, decides.
  expect(merge({ formatData: () => many.slice(1) }, many).hasMore).toBe(true);
});

test("finds the rows in a page record without `formatData`", () => {
  const { content, hasMore } = merge({}, { content: many, totalElements: 25 });
  expect([content.data, hasMore]).toEqual([many, true]);
  expect(merge({}, { content: "无" }).content.empty).toBe(true);
});

test("pairs the rows for two columns, and again after each further page", () => {
  const first = merge({ column: 2 }, ["a", "b", "c"]).content;
  expect(first.data).toEqual([["a", "b"], ["c"]]);
  // Pairs are rebuilt from the flat `merged` rows, so "d" fills the half-empty pair of "c".
  expect(merge({ column: 2 }, ["d"], 2, first).content.data).toEqual([
    ["a", "b"],
    ["c", "d"],
  ]);
});

test("removes rows from pairs, and removes the closing row when no others are left", () => {
  const pairs: AnyList = { column: 2 };
  expect(withoutRows(pairs, merge(pairs, ["a", "b", "c"]).content, (row) => row === "a").data).toEqual([["b", "c"]]);
  const closed: AnyList = { fixedFooterData: { type: "end" } };
  const { content } = merge(closed, ["a", "b"]);
  expect(withoutRows(closed, content, (row) => row === "a").data).toEqual(["b", { type: "end" }]);
  // The closing row is exempt from the condition, but goes once no other row remains.
  expect(withoutRows(closed, content, () => true)).toMatchObject({ data: [], merged: [], empty: true });
});
