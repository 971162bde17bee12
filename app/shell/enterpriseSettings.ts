import { enumType } from "@/common/enumType";
import { env } from "@/common/env";
import { global } from "@/common/global";
import type { SignInContext } from "@/common/User";
import { api } from "@/net/api";
import { storage } from "@/storage/storage";
import { refreshAppsConfig } from "@/store/refreshAppsConfig";

const { systemType } = enumType;

/** What finds no room on the phone is asked for again at the next start, and doesn't hold up this one. */
const keep = (key: string, value: unknown) => storage.save(key, value).catch(() => {});

/** What every root needs to know of the enterprise: its feature flags and the version of its system. */
export async function resetEnterpriseInfo(context: SignInContext): Promise<void> {
  const [, version] = await Promise.all([refreshAppsConfig(context), systemVersion()]);
  global.appSystemVersion = version;
  await keep(global.STORAGE_GLOBAL_SYSTEM_VERSION, version);
}

async function systemVersion(): Promise<number> {
  if (env.isPlexa) return systemType.KRO_PLEXA;
  const { success, data } = await api.getEnterpriseInfo();
  if (success) return data?.versionOfSystemId?.kro || systemType.KRO;
  return (await storage.get<number>(global.STORAGE_GLOBAL_SYSTEM_VERSION)) ?? systemType.KRO;
}

/** Whether the enterprise shows the marketing centre; the last known answer serves while the server gives none. */
export async function getMicroMarketing({ user }: SignInContext): Promise<void> {
  const { success, data } = await api.getMicroMarketing({ entId: user?.entId });
  const stored = await storage.get<boolean>(global.STORAGE_GLOBAL_MICRO_MARKETING);
  global.applyMicroMarketing = success ? data?.MICRO_MARKETING === "true" : (stored ?? false);
  await keep(global.STORAGE_GLOBAL_MICRO_MARKETING, global.applyMicroMarketing);
}

/** Keeps the watermark's settings; one that the server doesn't send stays as it was. */
export async function getWaterMarkConfig(): Promise<void> {
  const { success, data } = await api.searchAdvistorAppConfig();
  if (!success || !data) return;
  if (data.waterMarkDensity) await keep(global.WATER_MARK_DENSITY, data.waterMarkDensity);
  if (data.waterMarkWritingLength) await keep(global.WATER_MARK_FONT_SIZE, data.waterMarkWritingLength);
}
