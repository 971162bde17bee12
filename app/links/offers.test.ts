/*
 * Checks which links an adviser is offered, and when the talent board reports news. The offer
 * tests change the global settings and ask `isActionEnabled` again. The news tests replace the
 * reply of the API, while the mark for unread news goes through `storage` under a key of the
 * signed-in adviser. What a request returns therefore depends on the earlier requests, sign-ins
 * and visits to the board in the same test.
 */
import { beforeEach, describe, expect, it, vi } from "vitest";
import { env } from "@/common/env";
import { global } from "@/common/global";
import { GlobalNotification } from "@/common/GlobalNotification";
import type { User } from "@/common/User";
import { api } from "@/net/api";
import { ownKey } from "@/storage/ownKey";
import { storage } from "@/storage/storage";
import { signIn } from "@tests/support/screens";
import { dotSourceOf } from "./detectActionDot";
import { isActionEnabled } from "./detectActionEnable";

const adviser = { independent: false, manager: 0 } as User;

// The settings are shared by all tests, so flags set in one would otherwise carry over to the
// next.
beforeEach(() => {
  global.appUserConfig = {};
  global.appSystemVersion = 1;
});

it("offers the links that the enterprise has enabled and that suit the adviser", () => {
  const links = ["conversation/list", "consult/fee/tab", "performance/tab", "team/tab", "poster/list"].map((path) => `action://${path}`);
  const offered = (user: User) => links.filter((link) => isActionEnabled(link, user)).map((link) => link.split("/")[2]);
  expect(offered(adviser)).toEqual(["consult", "performance", "poster"]);
  global.appUserConfig = { showIm: true };
  global.appSystemVersion = 3;
  expect(offered({ ...adviser, independent: 1, manager: true })).toEqual(["conversation", "team", "poster"]);
  // The name is inherited by every object, but it isn't an own key of the table, so it counts as a
  // link without a condition.
  expect(isActionEnabled("constructor", adviser)).toBe(true);
});

it("offers no pages of the insurance site if there are no insurances", () => {
  // Both flags stay on, so that `insApi` alone decides the results.
  global.appUserConfig = { showIns: true, showInsPolicy: true };
  const isOffered = () => ["list", "helper/list"].map((path) => isActionEnabled(`action://insurance/${path}`, adviser));
  env.kro = { ...env.kro, insApi: "" };
  expect(isOffered()).toEqual([false, false]);
  env.kro = { ...env.kro, insApi: "https://ins.example" };
  expect(isOffered()).toEqual([true, true]);
});

describe("news of the talents", () => {
  const source = dotSourceOf("action://market/talent/list")!;
  const loadNews = vi.fn<typeof api.getRankMessageNews>();
  // Clears the mark of whoever is signed in at the time of the call, then notifies requests that
  // are still waiting.
  const openBoard = async () => {
    await storage.save(ownKey(global.STORAGE_GLOBAL_RANK_NEWS), false);
    GlobalNotification.updateTalentRefreshListeners(0);
  };
  beforeEach(async () => {
    await signIn();
    // The reset also drops the rejection that an earlier test has set.
    vi.spyOn(api, "getRankMessageNews").mockImplementation(loadNews.mockReset().mockResolvedValue({ success: true, param: false }));
  });

  it("are kept until the adviser has opened the board, even if another adviser opens it meanwhile", async () => {
    expect(await source.request()).toBeNull();
    loadNews.mockResolvedValueOnce({ success: true, param: true });
    // Only the first reply has news. The second `true` comes from the stored mark.
    expect([await source.request(), await source.request()]).toEqual([true, true]);
    await signIn({ id: 102, token: "next" });
    expect(await source.request()).toBeNull();
    await openBoard();
    await signIn();
    expect(await source.request()).toBe(true);
    await openBoard();
    // False instead of null, because opening the board has stored that value.
    expect(await source.request()).toBe(false);
    loadNews.mockRejectedValue(new Error());
    expect(await source.request()).toBeUndefined();
  });

  it("are loaded again on a new day, when the winner of the day before gets a message", async () => {
    // Month 11 is December, so three minutes later it is 00:01 on 1 January.
    vi.useFakeTimers({ now: new Date(2026, 11, 31, 23, 58) });
    const listener = vi.fn<() => void>();
    const stop = source.addListener(listener);
    await vi.advanceTimersByTimeAsync(3 * 60_000);
    expect(listener).toHaveBeenCalledOnce();
    stop();
    vi.useRealTimers();
  });

  it("aren't shown if the adviser opens the board before they arrive", async () => {
    let arrive!: (reply: Awaited<ReturnType<typeof loadNews>>) => void;
    loadNews.mockReturnValueOnce(new Promise((resolve) => (arrive = resolve)));
    const news = source.request();
    // The request listens for the opening of the board before it calls the API, so from here on it
    // can't miss it.
    await vi.waitFor(() => expect(loadNews).toHaveBeenCalled());
    await openBoard();
    arrive({ success: true, param: true });
    // The second request would return true if the late reply had stored a mark.
    expect([await news, await source.request()]).toEqual([false, false]);
  });
});
