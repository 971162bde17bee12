import { beforeEach, expect, it, vi } from "vitest";
import { enumType } from "@/common/enumType";
import { global } from "@/common/global";
import { retryAll } from "@/common/retryAll";
import { api } from "@/net/api";
import { storage } from "@/storage/storage";
import { onEnterpriseSettingsChange } from "@/store/enterpriseSettingsChange";
import { adviser } from "@tests/support/screens";
import { loadEnterpriseSettings, getWaterMarkConfig, refreshSystemVersion, restoreSettings } from "./enterpriseSettings";

const context = { user: { ...adviser, entId: 1 }, token: "token" };
const failure = { success: false, msg: "" } as const;

beforeEach(async () => {
  vi.restoreAllMocks();
  global.appSystemVersion = enumType.systemType.KRO;
  global.applyMicroMarketing = false;
  vi.stubGlobal("fetch", () => Promise.reject(new TypeError("Failed to fetch")));
  await storage.delete(global.STORAGE_GLOBAL_SYSTEM_VERSION);
  await storage.delete(global.STORAGE_GLOBAL_APPS_CONFIG);
});

it("uses the server's system version, keeps it after a failed call, and uses the oldest one if the reply has none", async () => {
  const getEnterpriseInfo = vi.spyOn(api, "getEnterpriseInfo");
  const versionAfter = async (reply: object) => {
    getEnterpriseInfo.mockResolvedValueOnce(reply as Awaited<ReturnType<typeof api.getEnterpriseInfo>>);
    await refreshSystemVersion();
    return global.appSystemVersion;
  };
  expect(await versionAfter(failure)).toBe(enumType.systemType.KRO);
  expect(await versionAfter({ success: true, data: { versionOfSystemId: { kro: 5 } } })).toBe(5);
  expect(await versionAfter(failure)).toBe(5);
  expect(await storage.get(global.STORAGE_GLOBAL_SYSTEM_VERSION)).toBe(5);
  expect(await versionAfter({ success: true, data: {} })).toBe(enumType.systemType.KRO);
});

it("notifies the open screens of the edition", async () => {
  const seen: number[] = [];
  const stop = onEnterpriseSettingsChange(() => seen.push(global.appSystemVersion));
  vi.spyOn(api, "getEnterpriseInfo").mockResolvedValue({ success: true, data: { versionOfSystemId: { kro: 5 } } });
  await refreshSystemVersion();
  stop();
  expect(seen).toEqual([5]);
});

it("delays the start by three seconds at most", async () => {
  vi.spyOn(api, "getEnterpriseInfo").mockRejectedValue(new TypeError("broken"));
  await loadEnterpriseSettings(context);

  vi.useFakeTimers();
  vi.stubGlobal("fetch", () => new Promise(() => {}));
  const onLoaded = vi.fn<() => void>();
  void loadEnterpriseSettings(context).then(onLoaded);
  await vi.advanceTimersByTimeAsync(3000);
  expect(onLoaded).toHaveBeenCalledOnce();
});

it("repeats a call without a reply at the next retry, but not after a reply", async () => {
  const marketing = vi.spyOn(api, "getMicroMarketing").mockResolvedValueOnce(failure as never);
  await loadEnterpriseSettings(context);
  expect(global.applyMicroMarketing).toBe(false);
  marketing.mockResolvedValueOnce({ success: true, data: { MICRO_MARKETING: "true" } } as never);
  retryAll();
  await vi.waitFor(() => expect(global.applyMicroMarketing).toBe(true));
  retryAll();
  expect(marketing).toHaveBeenCalledTimes(2);
});

it("repeats only the calls that got no reply, and redraws nothing while the settings stay the same", async () => {
  const refused = vi.spyOn(api, "isAreaOpenIns").mockResolvedValue({ statusCode: 500, errorMsg: "服务繁忙" });
  const answered = vi.spyOn(api, "getEnterpriseInfo").mockResolvedValue({ success: true, data: { versionOfSystemId: { kro: 5 } } });
  const lost = vi.spyOn(api, "getImConfig").mockResolvedValue(failure);
  await loadEnterpriseSettings(context);
  const redraw = vi.fn<() => void>();
  const stop = onEnterpriseSettingsChange(redraw);
  retryAll();
  await vi.waitFor(() => expect(lost).toHaveBeenCalledTimes(2));
  lost.mockResolvedValue({ success: true, data: { enableIm: !global.appUserConfig.showIm } });
  await vi.waitFor(() => {
    retryAll();
    expect(redraw).toHaveBeenCalledOnce();
  });
  expect([refused, answered].map(({ mock }) => mock.calls.length)).toEqual([1, 1]);
  stop();
});

it("drops replies that arrive after another adviser has signed in", async () => {
  const late: (() => void)[] = [];
  const hold = (reply: object) => new Promise<never>((resolve) => late.push(() => resolve(reply as never)));
  const info = (kro: number) => ({ success: true, data: { versionOfSystemId: { kro } } });
  const marketing = (MICRO_MARKETING: string) => ({ success: true, data: { MICRO_MARKETING } });
  const watermark = (waterMarkDensity: number) => ({ success: true, data: { waterMarkDensity } });
  vi.spyOn(api, "getEnterpriseInfo")
    .mockReturnValueOnce(hold(info(5)))
    .mockResolvedValueOnce(info(1));
  vi.spyOn(api, "getMicroMarketing")
    .mockReturnValueOnce(hold(marketing("true")))
    .mockResolvedValueOnce(marketing("false"));
  vi.spyOn(api, "searchAdvistorAppConfig")
    .mockReturnValueOnce(hold(watermark(9)))
    .mockResolvedValueOnce(watermark(2) as never);
  const first = loadEnterpriseSettings(context);
  await loadEnterpriseSettings({ user: { ...context.user, id: 2, entId: 2 }, token: "other" });
  for (const arrive of late) arrive();
  await first;
  expect([global.appSystemVersion, global.applyMicroMarketing, await storage.get(global.WATER_MARK_DENSITY)]).toEqual([1, false, 2]);
});

it("starts with the adviser's last settings, and keeps them while the platform can't be reached", async () => {
  const known = () => {
    const { showIns, showIm } = global.appUserConfig;
    return [showIns, showIm, global.applyMicroMarketing, Object.values(enumType.investor.channel)[0]!.name];
  };
  await loadEnterpriseSettings(context);
  expect(await restoreSettings(context.user)).toBe(false);
  const unknown = known();

  vi.spyOn(api, "getConfig").mockResolvedValueOnce({ success: true, data: { showIns: true } });
  vi.spyOn(api, "getImConfig").mockResolvedValueOnce({ success: true, data: { enableIm: true } });
  vi.spyOn(api, "getCustomerChannel").mockResolvedValueOnce({ success: true, data: [{ id: 8, name: "沙龙", seq: 1 }] } as never);
  vi.spyOn(api, "getMicroMarketing").mockResolvedValueOnce({ success: true, data: { MICRO_MARKETING: "true" } } as never);
  await loadEnterpriseSettings(context);

  for (const other of [null, { ...context.user, id: 2 }, { ...context.user, entId: 2 }]) {
    expect(await restoreSettings(other)).toBe(false);
    expect(known()).toEqual(unknown);
  }
  expect(await restoreSettings(context.user)).toBe(true);
  await loadEnterpriseSettings(context);
  expect(known()).toEqual([true, true, true, "沙龙"]);
});

it("keeps the watermark's settings that the server doesn't send", async () => {
  const getWatermark = vi.spyOn(api, "searchAdvistorAppConfig");
  for (const data of [{ waterMarkDensity: 2, waterMarkWritingLength: 14 }, { waterMarkDensity: 3 }]) {
    getWatermark.mockResolvedValueOnce({ success: true, data } as never);
    await getWaterMarkConfig();
  }
  expect(await Promise.all([storage.get(global.WATER_MARK_DENSITY), storage.get(global.WATER_MARK_FONT_SIZE)])).toEqual([3, 14]);
});
