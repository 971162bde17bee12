/*
 * Tests how the page configuration is read from storage, renewed in the background and kept apart
 * per app version. Each test starts from the same stored record and an empty
 * `ConfigManager.config`, since `getConfig` returns the copy in memory as long as there is one.
 * Replies of the API are mocked where a test needs them, and what `fetchConfig` stores only
 * reaches `getConfig` once that copy has been cleared.
 */
import { beforeEach, expect, it, onTestFinished, vi } from "vitest";
import { buildConfig } from "@/common/buildConfig";
import { env } from "@/common/env";
import { global } from "@/common/global";
import { api } from "@/net/api";
import { storage } from "@/storage/storage";
import { ConfigManager } from "./ConfigManager";

const key = global.STORAGE_GLOBAL_BUILD_CONFIG_JSON + env.version;
const stored = { constant: { urlPrefix: { assets: "https://assets" } }, screen: { home: { components: [{ name: "Grid" }] } } };

/**
 * The reply is JSON within JSON: `data` holds an object whose `value` is itself the text of the
 * configuration, so callers pass text that is already stringified.
 */
const mockReply = (value: unknown) =>
  vi.spyOn(api, "passportCardConfig").mockResolvedValue({ success: true, data: JSON.stringify({ value }) });

beforeEach(async () => {
  ConfigManager.config = undefined;
  await storage.save(key, stored);
});

it("uses the valid parts of a configuration", async () => {
  const components = [
    { name: "Grid", config: { type: 3 } },
    null,
    { name: 7 },
    { name: "Cube", config: "large" },
    { name: "Media", config: null },
  ];
  await storage.save(key, {
    constant: { urlPrefix: "https://assets" },
    screen: { home: { components }, studio: { components: "none" }, service: { components: [] }, ad: { duration: 3 }, login: null },
    tabbar: { iconSize: "24", list: [{ action: "action://home/tab", sort: "2", visible: 1 }, { text: "无处可去" }] },
  });
  const { constant, screen, tabbar } = await ConfigManager.getConfig();
  expect(constant.urlPrefix.assets).toBe(buildConfig.builtInPages.assets);
  // The null entry, the numeric name and the text `config` each cost a card its place, whereas a
  // null `config` becomes an empty one.
  expect(screen.home?.components).toEqual([
    { name: "Grid", config: { type: 3 } },
    { name: "Media", config: {} },
  ]);
  expect([screen.studio, screen.service?.components, screen.ad]).toEqual([undefined, [], undefined]);
  expect(tabbar).toMatchObject({ iconSize: 24, list: [{ action: "action://home/tab", text: "", sort: 2, visible: true }] });
});

it("deletes the configurations of earlier versions, and nothing else", async () => {
  const older = global.STORAGE_GLOBAL_BUILD_CONFIG_JSON + "1.0.0";
  await storage.save(older, stored);
  await storage.save(global.STORAGE_GLOBAL_SPLASH, {});
  mockReply(JSON.stringify({ screen: {} }));
  await ConfigManager.fetchConfig();
  expect(await Promise.all([older, key, global.STORAGE_GLOBAL_SPLASH].map(storage.get))).toEqual([null, { screen: {} }, {}]);
});

it("stores a new configuration for the next start, and keeps the old one if the reply can't be read", async () => {
  await ConfigManager.getConfig();
  // `{` makes the inner parse throw, while the others parse to something that isn't a record, so
  // `fetchConfig` stops before it deletes or saves.
  for (const value of ["{", "null", "[]", 7]) {
    mockReply(value);
    await ConfigManager.fetchConfig();
  }
  expect(await storage.get(key)).toEqual(stored);
  mockReply(JSON.stringify({ screen: {} }));
  await ConfigManager.fetchConfig();
  // The one card comes from the copy in memory, which `fetchConfig` doesn't touch.
  expect((await ConfigManager.getConfig()).screen.home?.components).toHaveLength(1);
  ConfigManager.config = undefined;
  expect((await ConfigManager.getConfig()).screen.home).toBeUndefined();
});

it("doesn't replace an enterprise's configuration with that of the app's own platform", async () => {
  vi.useFakeTimers();
  const { kro } = env;
  onTestFinished(() => void Object.assign(env, { kro, isPlexa: false }));
  env.isPlexa = true;
  const enterprise = { domainAddr: "https://enterprise.example", investorAddr: "https://pages.example" };
  await storage.save(global.STORAGE_GLOBAL_ENTERPRISE_INFO, enterprise);
  const loadConfig = mockReply(JSON.stringify({ screen: {} }));
  for (const hasLeft of [false, true]) {
    // Without resetting `enterpriseApplied`, the second round wouldn't set the enterprise's
    // address again.
    Object.assign(ConfigManager, { config: undefined, enterpriseApplied: false });
    loadConfig.mockClear();
    await ConfigManager.getConfig();
    expect(env.kro.baseService).toBe(enterprise.domainAddr);
    // Going back to the earlier addresses while the request waits for an idle moment makes
    // `baseService` differ from the remembered one, so no request follows.
    if (hasLeft) env.kro = kro;
    await vi.advanceTimersByTimeAsync(1000);
    expect(loadConfig).toHaveBeenCalledTimes(hasLeft ? 0 : 1);
  }
});
