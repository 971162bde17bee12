import { onAnotherChance } from "@/common/anotherChance";
import { delay } from "@/common/delay";
import { enumType } from "@/common/enumType";
import { env } from "@/common/env";
import { global } from "@/common/global";
import type { SignInContext } from "@/common/User";
import { api } from "@/net/api";
import { once } from "@/screen/once";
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

let stopAsking = () => {};

/**
 * Asks for all settings anew. Done when each has come or failed, or when time is up. Those that can't be had now are
 * asked for again when they may be.
 */
export async function gatherSettings(context: SignInContext): Promise<void> {
  const ofAdviser = context.user ? [() => getMicroMarketing(context), getWaterMarkConfig] : [];
  const asked = [() => resetEnterpriseInfo(context), ...ofAdviser].map((ask) => once(ask));
  const askForMissing = () => Promise.allSettled(asked.map((ask) => ask()));
  stopAsking();
  stopAsking = onAnotherChance(() => void askForMissing());
  await Promise.race([askForMissing(), delay(() => {}, PATIENCE_MS).promise]);
}

// Each answers whether its settings have come.

/** The enterprise's feature flags and the version of its system. */
export async function resetEnterpriseInfo(context: SignInContext): Promise<boolean> {
  const haveCome = await Promise.all([refreshAppsConfig(context), refreshSystemVersion()]);
  return haveCome.every(Boolean);
}

async function refreshSystemVersion(): Promise<boolean> {
  const version = await systemVersion();
  if (version === undefined) return false;
  global.appSystemVersion = version;
  tellEnterpriseNews();
  await storage.keep(global.STORAGE_GLOBAL_SYSTEM_VERSION, global.appSystemVersion);
  return true;
}

async function systemVersion(): Promise<number | undefined> {
  if (env.isPlexa) return systemType.KRO_PLEXA;
  const { success, data } = await api.getEnterpriseInfo();
  return success ? data?.versionOfSystemId?.kro || systemType.KRO : undefined;
}

/** Whether the enterprise shows the marketing centre. */
export async function getMicroMarketing({ user }: SignInContext): Promise<boolean> {
  const { success, data } = await api.getMicroMarketing({ entId: user?.entId });
  if (!success) return false;
  global.applyMicroMarketing = data?.MICRO_MARKETING === "true";
  tellEnterpriseNews();
  await storage.keep(global.STORAGE_GLOBAL_MICRO_MARKETING, global.applyMicroMarketing);
  return true;
}

/** Keeps the watermark's settings; one that the server doesn't send stays as it was. */
export async function getWaterMarkConfig(): Promise<boolean> {
  const { success, data } = await api.searchAdvistorAppConfig();
  if (!success) return false;
  if (data?.waterMarkDensity) await storage.keep(global.WATER_MARK_DENSITY, data.waterMarkDensity);
  if (data?.waterMarkWritingLength) await storage.keep(global.WATER_MARK_FONT_SIZE, data.waterMarkWritingLength);
  return true;
}
