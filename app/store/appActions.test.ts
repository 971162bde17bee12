/*
 * Tests which root the app shows at a start, depending on the stored user, the page configuration
 * and the cached advertisement. The configuration is put straight into `ConfigManager.config`, so
 * `getConfig` returns it without reading storage or sending a request. Each test begins without a
 * splash record and without a user, and `firstRoot` waits for the dispatch before it reads the
 * root from the shared store.
 */
import { beforeEach, expect, it, vi } from "vitest";
import { global } from "@/common/global";
import { imageCache } from "@/native/pictures/imageCache";
import { storage } from "@/storage/storage";
import { userStorage } from "@/storage/userStorage";
import { adviser, signIn } from "@tests/support/screens";
import { appActions } from "./appActions";
import { ConfigManager } from "./ConfigManager";
import { store } from "./store";
import type { TemplateConfig } from "./TemplateConfig";

const page = (cover?: string): TemplateConfig => ({
  constant: { urlPrefix: { assets: "https://assets/" } },
  screen: cover ? { ad: { cover, duration: 3 } } : {},
});
const approved = { ...adviser, id: 7, token: "token", identifiedAuth: 1, status: 1 };

const firstRoot = async () => {
  await store.dispatch(appActions.appInitialized());
  return store.getState().app.root;
};

beforeEach(async () => {
  vi.stubGlobal("fetch", () => Promise.reject(new TypeError("Failed to fetch")));
  ConfigManager.config = page();
  await Promise.all([storage.delete(global.STORAGE_GLOBAL_SPLASH), userStorage.deleteUser()]);
});

it.each([
  ["nobody", undefined, "login"],
  ["an approved adviser", approved, "after-login"],
  ["an approved adviser whose codes are sent as text", { ...approved, identifiedAuth: "1", status: "1" }, "after-login"],
  ["an adviser without authentication", { ...approved, identifiedAuth: 0 }, "login"],
  ["an adviser under review", { ...approved, status: 2 }, "login"],
])("chooses the first root for %s", async (_who, user, root) => {
  if (user) await signIn(user);
  expect(await firstRoot()).toBe(root);
});

it("starts with an incomplete page configuration", async () => {
  // `screen` is missing here, so `loadAD` throws; the start goes on as if there were no
  // advertisement.
  ConfigManager.config = {} as TemplateConfig;
  expect(await firstRoot()).toBe("login");
});

it("loads a new advertisement at one start, and shows it from the next start on, but only if its picture could be loaded", async () => {
  const prefetch = vi.spyOn(imageCache, "prefetch").mockResolvedValueOnce(false).mockResolvedValue(true);
  const starts = [];
  for (const cover of ["spring.png", "spring.png", "spring.png", "summer.png", "summer.png"]) {
    ConfigManager.config = page(cover);
    starts.push(await firstRoot());
  }
  // Start 1 fails to load spring.png and stores nothing, start 2 caches it, and start 3 shows it.
  // Start 4 finds another address and caches summer.png for start 5. The two splash starts return
  // before any loading, which leaves three calls of `prefetch`.
  expect(starts).toEqual(["login", "login", "splash", "login", "splash"]);
  expect(prefetch).toHaveBeenCalledTimes(3);
  expect(await storage.get(global.STORAGE_GLOBAL_SPLASH)).toEqual({
    uri: "https://assets/summer.png",
    cache: true,
    lastUri: "https://assets/spring.png",
  });
});
