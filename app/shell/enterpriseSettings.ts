import { delay } from "@/common/delay";
import { enumType } from "@/common/enumType";
import { env } from "@/common/env";
import { global } from "@/common/global";
import type { SignInContext } from "@/common/User";
import { api } from "@/net/api";
import { storage } from "@/storage/storage";
import { tellEnterpriseNews } from "@/store/enterpriseNews";
import { refreshAppsConfig } from "@/store/refreshAppsConfig";

const { systemType } = enumType;

/** How long the main screen waits for the platform. What it says later holds from then on. */
const PATIENCE_MS = 3000;

/** What the platform has said last holds until it says something else. */
export async function recallSettings(): Promise<void> {
  const [version, marketing, showIm] = await Promise.all([
    storage.get<number>(global.STORAGE_GLOBAL_SYSTEM_VERSION),
    storage.get<boolean>(global.STORAGE_GLOBAL_MICRO_MARKETING),
    storage.get<boolean>(global.STORAGE_GLOBAL_SHOW_IM),
  ]);
  global.appSystemVersion = env.isPlexa ? systemType.KRO_PLEXA : (version ?? systemType.KRO);
  global.applyMicroMarketing = marketing ?? false;
  global.appUserConfig.showIm ??= showIm ?? undefined;
}

/** Asks for all settings anew. Done when each has come or failed, or when time is up. */
export async function gatherSettings(context: SignInContext): Promise<void> {
  const asked = [resetEnterpriseInfo(context), ...(context.user ? [getMicroMarketing(context), getWaterMarkConfig()] : [])];
  await Promise.race([Promise.allSettled(asked), delay(() => {}, PATIENCE_MS).promise]);
}

/** The enterprise's feature flags and the version of its system. */
export async function resetEnterpriseInfo(context: SignInContext): Promise<void> {
  await Promise.all([refreshAppsConfig(context), refreshSystemVersion()]);
}

async function refreshSystemVersion(): Promise<void> {
  global.appSystemVersion = await systemVersion();
  tellEnterpriseNews();
  await storage.keep(global.STORAGE_GLOBAL_SYSTEM_VERSION, global.appSystemVersion);
}

async function systemVersion(): Promise<number> {
  if (env.isPlexa) return systemType.KRO_PLEXA;
  const { success, data } = await api.getEnterpriseInfo();
  return success ? data?.versionOfSystemId?.kro || systemType.KRO : global.appSystemVersion;
}

/** Whether the enterprise shows the marketing centre. */
export async function getMicroMarketing({ user }: SignInContext): Promise<void> {
  const { success, data } = await api.getMicroMarketing({ entId: user?.entId });
  if (!success) return;
  global.applyMicroMarketing = data?.MICRO_MARKETING === "true";
  await storage.keep(global.STORAGE_GLOBAL_MICRO_MARKETING, global.applyMicroMarketing);
}

/** Keeps the watermark's settings; one that the server doesn't send stays as it was. */
export async function getWaterMarkConfig(): Promise<void> {
  const { success, data } = await api.searchAdvistorAppConfig();
  if (!success || !data) return;
  if (data.waterMarkDensity) await storage.keep(global.WATER_MARK_DENSITY, data.waterMarkDensity);
  if (data.waterMarkWritingLength) await storage.keep(global.WATER_MARK_FONT_SIZE, data.waterMarkWritingLength);
}
