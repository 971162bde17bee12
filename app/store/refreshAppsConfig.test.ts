/*
 * Exercises the loading, merging, storing and restoring of the enterprise's settings. Each test
 * first makes `fetch` fail, so that calls which need the network get no reply, and then gives
 * single calls a reply through spies. The outcome is read from `global.appUserConfig`, `enumType`
 * and the return values. The first two are shared by the whole file, so a test has to set up the
 * values that it relies on.
 */
import { expect, it, vi } from "vitest";
import { enumType } from "@/common/enumType";
import { global } from "@/common/global";
import type { MaybeSignedIn } from "@/common/User";
import { api } from "@/net/api";
import { fakeFetch } from "@/net/fakeFetch";
import { adviser } from "@tests/support/screens";
import { refreshAppsConfig, restoreAppsConfig } from "./refreshAppsConfig";

/**
 * Adviser and enterprise get the same number, so another id stands for another enterprise too.
 */
const contextOf = (id: number): MaybeSignedIn => ({ token: `token${id}`, user: { ...adviser, id, entId: id } });

it("lists the enterprise's customer sources in their order, skips invalid ones, and keeps them after a reply without a list", async () => {
  vi.stubGlobal("fetch", () => Promise.reject(new TypeError("Failed to fetch")));
  // The ids 8 and 7 share `seq` 2, so both must survive and stay in the order in which they were
  // sent. The null and the bare string have no `name` and are dropped.
  const sources = [{ id: 8, name: "沙龙", seq: 2 }, null, "官网", { id: 9, name: "转介绍", seq: 1 }, { id: 7, name: "讲座", seq: 2 }];
  vi.spyOn(api, "getCustomerChannel").mockResolvedValue({ success: true, data: sources } as never);
  await refreshAppsConfig(contextOf(1));
  expect(Object.values(enumType.investor.channel)).toEqual([
    { value: 9, name: "转介绍" },
    { value: 8, name: "沙龙" },
    { value: 7, name: "讲座" },
  ]);
  // From here the real function runs again and gets a reply without a list, which must not clear
  // the three sources.
  vi.mocked(api.getCustomerChannel).mockRestore();
  fakeFetch({ code: 0 });
  await refreshAppsConfig(contextOf(1));
  expect(Object.values(enumType.investor.channel)).toHaveLength(3);
});

it("keeps the settings after failed replies, even if these contain data", async () => {
  vi.stubGlobal("fetch", () => Promise.reject(new TypeError("Failed to fetch")));
  const area = vi.spyOn(api, "isAreaOpenIns");
  // Sends all calls anew, with one prepared reply for the area call. The result is false each time
  // because other calls remain without a reply.
  const switches = async (reply: Awaited<ReturnType<typeof api.isAreaOpenIns>>) => {
    area.mockResolvedValueOnce(reply);
    expect(await refreshAppsConfig(contextOf(1))).toBe(false);
    const { showIns, showInsHongkong } = global.appUserConfig;
    return [showIns, showInsHongkong];
  };
  vi.spyOn(api, "getConfig").mockResolvedValueOnce({ success: true, data: { showIns: true } });
  expect(await switches({ statusCode: 0, data: true })).toEqual([true, true]);
  // The failed reply carries `false`, yet the flag stays `true` from the step before. `showIns`
  // stays as well, although `getConfig` no longer gets a reply.
  expect(await switches({ statusCode: 500, data: false })).toEqual([true, true]);
  expect(await switches({ statusCode: 0, data: false })).toEqual([true, false]);
});

it("stores nothing for the next start while the enterprise's own configuration is missing", async () => {
  vi.stubGlobal("fetch", () => Promise.reject(new TypeError("Failed to fetch")));
  // This call succeeds without a network if the enterprise has no insurances.
  vi.spyOn(api, "isAreaOpenIns").mockResolvedValue({ statusCode: 0 });
  // The other tests use the ids 1 and 2, so nothing that they have stored can match this adviser.
  const context = contextOf(3);
  await refreshAppsConfig(context);
  expect(await restoreAppsConfig(context.user)).toBe(false);
  vi.spyOn(api, "getConfig").mockResolvedValueOnce({ success: true, data: { showIns: true } });
  await refreshAppsConfig(context);
  // A reply to `getConfig` is enough for storing, even though other calls are still lost.
  expect(await restoreAppsConfig(context.user)).toBe(true);
});

it("uses the settings of the adviser who signed in last, even if an earlier reply arrives later", async () => {
  vi.stubGlobal("fetch", () => Promise.reject(new TypeError("Failed to fetch")));
  // Will hold the resolver of the first `getConfig` call, so that the test decides when that reply
  // arrives.
  let answerFirst = (_reply: object) => {};
  vi.spyOn(api, "getConfig")
    .mockReturnValueOnce(new Promise((resolve) => void (answerFirst = resolve as typeof answerFirst)))
    .mockResolvedValueOnce({ success: true, data: { showIns: "second" } });
  const first = refreshAppsConfig(contextOf(1));
  await refreshAppsConfig(contextOf(2));
  // The second adviser's settings are already in force. The late reply is discarded, so the first
  // refresh returns false and "second" stays.
  answerFirst({ success: true, data: { showIns: "first" } });
  expect(await first).toBe(false);
  expect(global.appUserConfig).toMatchObject({ showIns: "second" });
});
