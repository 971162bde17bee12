import { enumType } from "@/common/enumType";
import { type AppUserConfig, global } from "@/common/global";
import { LatestRequest } from "@/common/LatestRequest";
import type { SignedIn, MaybeSignedIn, User } from "@/common/User";
import { api } from "@/net/api";
import { type AnyReply, normalizeReply, type ReplyData, isReplyLost } from "@/net/normalizeReply";
import { storage } from "@/storage/storage";
import { changeEnterpriseSettings } from "./enterpriseSettingsChange";

/** Drops replies for an earlier adviser. */
const latestRequest = new LatestRequest();

const builtInSources = enumType.investor.channel;

/** The last settings from the platform, as stored for the next start. */
interface StoredAppsConfig {
  adviserId: number;
  entId: number;
  switches: AppUserConfig;
  customerSources: typeof builtInSources;
}

/** Resets the settings, as they may differ for the next adviser's enterprise. */
export function resetAppsConfig(): void {
  latestRequest.cancel();
  global.appUserConfig = {};
  enumType.investor.channel = builtInSources;
}

/** Restores the settings that an earlier start has stored for the same adviser. If there are none, resets them and returns false. */
export async function restoreAppsConfig(user: User | null): Promise<boolean> {
  const stored = await storage.get<StoredAppsConfig>(global.STORAGE_GLOBAL_APPS_CONFIG);
  resetAppsConfig();
  if (!stored || stored.adviserId !== user?.id || stored.entId !== user.entId) return false;
  global.appUserConfig = stored.switches;
  enumType.investor.channel = stored.customerSources;
  return true;
}

async function storeAppsConfig({ id, entId }: User): Promise<void> {
  const config = { adviserId: id, entId, switches: global.appUserConfig, customerSources: enumType.investor.channel };
  await storage.trySave(global.STORAGE_GLOBAL_APPS_CONFIG, config satisfies StoredAppsConfig);
}

/**
 * Loads the enterprise's settings into `global.appUserConfig`, and its customer sources into `enumType`. A value stays as it is
 * if its call fails. Returns true if every call got a reply, or if nobody is signed in.
 */
export const refreshAppsConfig = (context: MaybeSignedIn | undefined): Promise<boolean> => appsConfigLoader(context)();

/**
 * Returns a function like `refreshAppsConfig` that can be called repeatedly. After the first time, it only sends the calls
 * that got no reply.
 */
export function appsConfigLoader(context: MaybeSignedIn | undefined): () => Promise<boolean> {
  const { token, user } = context ?? {};
  if (!token || !user) return async () => true;
  const calls = configCalls({ token, user });
  return async () => {
    const replies = await latestRequest.run(() => sendAll(calls));
    if (!replies) return false;
    changeEnterpriseSettings(() => applyReplies(replies));
    const haveReplies = replies.map((reply) => !isReplyLost(normalizeReply(reply)));
    // The first call returns the enterprise's own configuration. The other settings aren't worth storing alone.
    if (haveReplies[0]) await storeAppsConfig(user);
    return haveReplies.every(Boolean);
  };
}

const configCalls = ({ token, user: { entId } }: SignedIn) =>
  [
    sendUntilReply(() => api.getConfig({ token })),
    sendUntilReply(() => api.isAreaOpenIns({ entId, insuranceArea: "Hongkong" })),
    sendUntilReply(() => api.isOpenIns({ token })),
    sendUntilReply(() => api.getEntSystem({ token, entId, systemCode: "poc" })),
    sendUntilReply(() => api.getImConfig({ token })),
    sendUntilReply(() => api.getCustomerChannel()),
    sendUntilReply(() => api.passportOtherParams({ systemCode: "kro", paramCode: "iOS_submission" })),
    sendUntilReply(() => api.insSupportFerno({ entId })),
    sendUntilReply(() => api.passportOtherParams({ systemCode: "kro", paramCode: "bank" })),
  ] as const;

type RepliesTo<Calls extends readonly (() => Promise<AnyReply>)[]> = {
  -readonly [Index in keyof Calls]: Awaited<ReturnType<Calls[Index]>>;
};
type ConfigCalls = ReturnType<typeof configCalls>;
type ConfigReplies = RepliesTo<ConfigCalls>;

const sendAll = (calls: ConfigCalls) => Promise.all(calls.map((send) => send())) as Promise<ConfigReplies>;

/**
 * Returns a function that sends the call and returns its reply. Once there is a reply, even a refusal, further calls of the
 * function return it again and send nothing.
 */
function sendUntilReply<Reply extends AnyReply>(send: () => Promise<Reply>): () => Promise<Reply> {
  let reply: Reply | undefined;
  return async () => {
    if (!reply || isReplyLost(normalizeReply(reply))) reply = await send();
    return reply;
  };
}

function applyReplies([config, hongkong, , entSystem, im, channels, submission, ferno, bank]: ConfigReplies): void {
  if (channels.success && Array.isArray(channels.data)) enumType.investor.channel = channelTable(channels.data);

  const before = global.appUserConfig;
  global.appUserConfig = {
    ...(config.success ? (config.data as object) : before),
    showInsHongkong: flagOf(hongkong, before.showInsHongkong),
    showInsPolicy: true,
    showSmallGift: flagOf(entSystem, before.showSmallGift),
    showIm: flagOf(im, before.showIm, (data) => data?.enableIm === true),
    isSubmissionState: flagOf(submission, before.isSubmissionState, isOne),
    isSupportFerno: flagOf(ferno, before.isSupportFerno, isOne),
    isSupportBank: flagOf(bank, before.isSupportBank, isOne),
  };
}

/**
 * Creates the table of customer sources, sorted by `seq`. The key of each source is its position, because several sources can have
 * the same `seq`. Invalid entries are skipped.
 */
function channelTable(channels: ({ id: number; name: string; seq: number } | null)[]) {
  const sorted = channels.flatMap((channel) => (channel?.name ? [channel] : [])).toSorted((one, other) => one.seq - other.seq);
  return Object.fromEntries(sorted.map(({ id: value, name }, position) => [position, { value, name }]));
}

/** Returns the feature flag in the reply, or its previous value if the call has failed. */
function flagOf<Reply extends AnyReply>(
  reply: Reply,
  before: boolean | undefined,
  readFlag: (data: ReplyData<Reply> | undefined) => boolean = Boolean,
): boolean | undefined {
  const { success, data } = normalizeReply(reply);
  return success ? readFlag(data) : before;
}

const isOne = (data: unknown) => data === 1 || data === "1";
