import { delay } from "@/common/delay";
import { enumType } from "@/common/enumType";
import { env } from "@/common/env";
import { global } from "@/common/global";
import { LatestRequest } from "@/common/LatestRequest";
import { onRetryAll } from "@/common/retryAll";
import type { MaybeSignedIn, User } from "@/common/User";
import { api } from "@/net/api";
import type { ApiResult } from "@/net/call";
import { isReplyLost } from "@/net/normalizeReply";
import { skipAfterSuccess } from "@/screen/oneAtATime";
import { storage } from "@/storage/storage";
import { changeEnterpriseSettings } from "@/store/enterpriseSettingsChange";
import { appsConfigLoader, restoreAppsConfig } from "@/store/refreshAppsConfig";

const { systemType } = enumType;

/** The longest time that the app's start waits for the settings if the adviser has none stored. Later replies still apply. */
const TIMEOUT_MS = 3000;

/**
 * Restores the settings that an earlier start has stored. They apply until the platform sends others. Returns false if the
 * adviser has none yet, as after the first sign-in.
 */
export async function restoreSettings(user: User | null): Promise<boolean> {
  const [version, marketing, isKnown] = await Promise.all([
    storage.get<number>(global.STORAGE_GLOBAL_SYSTEM_VERSION),
    storage.get<boolean>(global.STORAGE_GLOBAL_MICRO_MARKETING),
    restoreAppsConfig(user),
  ]);
  global.appSystemVersion = env.isPlexa ? systemType.KRO_PLEXA : (version ?? systemType.KRO);
  global.applyMicroMarketing = (isKnown && marketing) || false;
  return isKnown;
}

/** The latest request for each setting. Replies to requests for an earlier adviser are dropped. */
const latest = { version: new LatestRequest(), marketing: new LatestRequest(), watermark: new LatestRequest() };

let stopRetrying = () => {};

/**
 * Loads all settings. Resolves when each one has been loaded or has failed, or after the timeout. Calls without a reply
 * are repeated when the network is back, but not those that the platform has refused.
 */
export async function loadEnterpriseSettings(context: MaybeSignedIn): Promise<void> {
  const adviserLoaders = context.user ? [() => getMicroMarketing(context), getWaterMarkConfig] : [];
  const loaders = [appsConfigLoader(context), refreshSystemVersion, ...adviserLoaders].map((load) => skipAfterSuccess(load));
  const loadMissing = () => Promise.allSettled(loaders.map((load) => load()));
  stopRetrying();
  stopRetrying = onRetryAll(() => void loadMissing());
  await Promise.race([loadMissing(), delay(() => {}, TIMEOUT_MS).promise]);
}

// The following functions return true if they got a reply, even a refusal.

export async function refreshSystemVersion(): Promise<boolean> {
  const reply = await latest.version.run(systemVersion);
  if (reply?.data === undefined) return hasReply(reply);
  const version = reply.data;
  changeEnterpriseSettings(() => void (global.appSystemVersion = version));
  await storage.trySave(global.STORAGE_GLOBAL_SYSTEM_VERSION, version);
  return true;
}

async function systemVersion(): Promise<ApiResult<number>> {
  if (env.isPlexa) return { success: true, data: systemType.KRO_PLEXA };
  const { data, ...reply } = await api.getEnterpriseInfo();
  return { ...reply, data: reply.success ? data?.versionOfSystemId?.kro || systemType.KRO : undefined };
}

/** Loads whether the enterprise shows the marketing centre. */
async function getMicroMarketing({ user }: MaybeSignedIn): Promise<boolean> {
  const reply = await latest.marketing.run(() => api.getMicroMarketing({ entId: user?.entId }));
  if (!reply?.success) return hasReply(reply);
  const isShown = reply.data?.MICRO_MARKETING === "true";
  changeEnterpriseSettings(() => void (global.applyMicroMarketing = isShown));
  await storage.trySave(global.STORAGE_GLOBAL_MICRO_MARKETING, isShown);
  return true;
}

/** Stores the watermark's settings. Those that the server doesn't send stay as they are. */
export async function getWaterMarkConfig(): Promise<boolean> {
  const reply = await latest.watermark.run(() => api.searchAdvistorAppConfig());
  if (!reply?.success) return hasReply(reply);
  const { waterMarkDensity, waterMarkWritingLength } = reply.data ?? {};
  await Promise.all([
    waterMarkDensity && storage.trySave(global.WATER_MARK_DENSITY, waterMarkDensity),
    waterMarkWritingLength && storage.trySave(global.WATER_MARK_FONT_SIZE, waterMarkWritingLength),
  ]);
  return true;
}

const hasReply = (reply: ApiResult | undefined): boolean => reply !== undefined && !isReplyLost(reply);
