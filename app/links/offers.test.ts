import { beforeEach, expect, it, vi } from "vitest";
import { global } from "@/common/global";
import type { User } from "@/common/User";
import { api } from "@/net/api";
import { storage } from "@/storage/storage";
import { dotSourceOf } from "./detectActionDot";
import { isActionEnabled } from "./detectActionEnable";

const adviser = { independent: false, manager: 0 } as User;

beforeEach(() => {
  global.appUserConfig = {};
  global.appSystemVersion = 1;
});

it("offers what the enterprise has switched on and what suits the adviser", () => {
  const links = ["conversation/list", "consult/fee/tab", "performance/tab", "team/tab", "poster/list"].map((path) => `action://${path}`);
  const offered = (user: User) => links.filter((link) => isActionEnabled(link, user)).map((link) => link.split("/")[2]);
  expect(offered(adviser)).toEqual(["consult", "performance", "poster"]);
  global.appUserConfig = { showIm: true };
  global.appSystemVersion = 3;
  expect(offered({ ...adviser, independent: 1, manager: true })).toEqual(["conversation", "team", "poster"]);
  expect(isActionEnabled("constructor", adviser)).toBe(true);
});

it("keeps news of the talents until the board has been opened", async () => {
  const source = dotSourceOf("action://market/talent/list")!;
  const asked = vi.spyOn(api, "getRankMessageNews").mockResolvedValue({ success: true, param: false });
  expect(await source.request()).toBeNull();
  asked.mockResolvedValueOnce({ success: true, param: true });
  expect([await source.request(), await source.request()]).toEqual([true, true]);
  await storage.save(global.STORAGE_GLOBAL_RANK_NEWS, false);
  expect(await source.request()).toBe(false);
  asked.mockRejectedValue(new Error());
  expect(await source.request()).toBeUndefined();
});
