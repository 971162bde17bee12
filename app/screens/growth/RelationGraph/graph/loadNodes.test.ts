/*
 * Checks how replies of the server become nodes: counts are split into pages, records become
 * visitors, and refusals stay failures. Each test mocks the one API method that its loader calls,
 * and some also check the parameters sent.
 */
import { beforeEach, expect, it, vi } from "vitest";
import type { User } from "@/common/User";
import { api } from "@/net/api";
import { getChildren, getGroup, getGroupChildren } from "./loadNodes";

const user = { outId: "fa101", entId: 11, pictureUrl: "https://oss/lin.png" } as User;
const adviser = { advisorId: "fa101", groupId: 11 };
const people = (...ids: (string | undefined)[]) => ids.map((nodeId) => ({ nodeId: nodeId!, touchNum: 3, city: "上海" }));

beforeEach(() => void vi.restoreAllMocks());

it("creates a node for every twenty visitors of a group", async () => {
  // 45 visitors need three pages, 20 exactly one and 21 two. A count of 0 or one that isn't a
  // number gives no node, and 60 is ignored because it isn't among the periods asked for.
  const param = { [-1]: 1, 1: 45, 7: 20, 30: 21, 60: 9, 90: 0, 180: "字" as never };
  const count = vi.spyOn(api, "getHighValueDayCount").mockResolvedValue({ success: true, param });
  const { data } = await getGroup(user);
  expect(count).toHaveBeenCalledWith({ ...adviser, days: "1,7,30,90,180,-1" });
  expect(data).toMatchObject({ type: 0, id: "fa101", avatar: "https://oss/lin.png" });
  expect(data!.children.map(({ id, page }) => `${id} ${page}`)).toEqual([
    "group-1-0 1",
    "group-1-1 2",
    "group-1-2 3",
    "group-7-0 1",
    "group-30-0 1",
    "group-30-1 2",
    "group--1-0 1",
  ]);
});

it("returns a group's visitors in the server's order, without the adviser", async () => {
  const ask = vi.spyOn(api, "getHighValueDay");
  ask.mockResolvedValue({ success: true, param: { content: people("b", "fa101", "a") } });
  const { data } = await getGroupChildren({ type: 1, id: "group-7-2", group: 7, page: 3 }, user);
  // The node's page 3 is page 2 for the server, which counts from 0.
  expect(ask).toHaveBeenCalledWith({ ...adviser, page: 2, pageSize: 20, day: 7 });
  expect(data).toEqual(people("b", "a").map((investor) => ({ ...investor, type: 2 })));
});

// The opened visitor b is always left out, and so is a if b was opened from a. When b comes from a
// group, `cameFrom` is undefined, which also leaves out the record without a `nodeId`.
it.each([
  ["another visitor", "a", ["c", undefined]],
  ["a group", undefined, ["a", "c"]],
])("returns the people known by a visitor who was opened from %s", async (_, cameFrom, known) => {
  vi.spyOn(api, "getMarketingExpandSubGraphZvkg").mockResolvedValue({ success: true, param: people("a", "b", "c", undefined) });
  const { data } = await getChildren("b", user, cameFrom);
  expect(data!.map(({ nodeId }) => nodeId)).toEqual(known);
});

it("returns a refusal as a failure instead of an empty graph", async () => {
  vi.spyOn(api, "getHighValueDayCount").mockResolvedValue({ success: false, msg: "服务繁忙" });
  expect(await getGroup(user)).toMatchObject({ success: false, msg: "服务繁忙" });
});
