import { enumType } from "@/common/enumType";
import { type AppUserConfig, global } from "@/common/global";
import { LatestRequest } from "@/common/LatestRequest";
import type { SignedIn, MaybeSignedIn, User } from "@/common/User";
import { api } from "@/net/api";
import { type AnyReply, normalizeReply, type ReplyData, isUnanswered } from "@/net/normalizeReply";
import { storage } from "@/storage/storage";
import { changeEnterpriseSettings } from "./enterpriseSettingsChange";

/** A reply about an earlier adviser must not hold for the next one. */
const newest = new LatestRequest<SignedIn>();

const builtInSources = enumType.investor.channel;

/** The last settings from the platform, as stored for the next start. */
interface StoredAppsConfig {
  adviserId: number;
  entId: number;
  switches: AppUserConfig;
  customerSources: typeof builtInSources;
}

/** Resets the settings, as they may differ for the next adviser's enterprise. */
export function forgetAppsConfig(): void {
  newest.cancel();
  global.appUserConfig = {};
  enumType.investor.channel = builtInSources;
}

/** Restores the settings that an earlier start has stored for the same adviser. If there are none, resets them and returns false. */
export async function restoreAppsConfig(user: User | null): Promise<boolean> {
  const stored = await storage.get<StoredAppsConfig>(global.STORAGE_GLOBAL_APPS_CONFIG);
  forgetAppsConfig();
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
 * Asks what the enterprise has switched on and publishes it whole, in `global.appUserConfig` and in the customer
 * sources of `enumType`. What couldn't be had stays as it was. Returns whether every call has got a reply; while nobody
 * is signed in there is nothing to ask for.
 */
export const refreshAppsConfig = (context: MaybeSignedIn | undefined): Promise<boolean> => appsConfigLoader(context)();

/** The same for several attempts: after the first, the returned function sends only the calls that have got no reply yet. */
export function appsConfigLoader(context: MaybeSignedIn | undefined): () => Promise<boolean> {
  const { token, user } = context ?? {};
  if (!token || !user) return async () => true;
  const signedIn = { token, user };
  const calls = configCalls(signedIn);
  return async () => {
    const replies = await newest.run(signedIn, () => sendAll(calls));
    if (!replies) return false;
    changeEnterpriseSettings(() => publish(replies));
    const areAnswered = replies.map((reply) => !isUnanswered(normalizeReply(reply)));
    // The first is the enterprise's own configuration. Without it the others say too little for the next start.
    if (areAnswered[0]) await storeAppsConfig(user);
    return areAnswered.every(Boolean);
  };
}

const configCalls = ({ token, user: { entId } }: SignedIn) =>
  [
    untilAnswered(() => api.getConfig({ token })),
    untilAnswered(() => api.isAreaOpenIns({ entId, insuranceArea: "Hongkong" })),
    untilAnswered(() => api.isOpenIns({ token })),
    untilAnswered(() => api.getEntSystem({ token, entId, systemCode: "poc" })),
    untilAnswered(() => api.getImConfig({ token })),
    untilAnswered(() => api.getCustomerChannel()),
    untilAnswered(() => api.passportOtherParams({ systemCode: "kro", paramCode: "iOS_submission" })),
    untilAnswered(() => api.insSupportFerno({ entId })),
    untilAnswered(() => api.passportOtherParams({ systemCode: "kro", paramCode: "bank" })),
  ] as const;

type Calls = readonly (() => Promise<AnyReply>)[];
type RepliesTo<Sent extends Calls> = { -readonly [Index in keyof Sent]: Awaited<ReturnType<Sent[Index]>> };
type ConfigReplies = RepliesTo<ReturnType<typeof configCalls>>;

const sendAll = <Sent extends Calls>(calls: Sent) =>
  Promise.all(calls.map((send) => send())) as Promise<unknown> as Promise<RepliesTo<Sent>>;

/** Sends a call until it gets a reply, and returns that one from then on. A refusal is a reply, too. */
function untilAnswered<Reply extends AnyReply>(send: () => Promise<Reply>): () => Promise<Reply> {
  let reply: Reply | undefined;
  return async () => {
    if (!reply || isUnanswered(normalizeReply(reply))) reply = await send();
    return reply;
  };
}

function publish([config, hongkong, , entSystem, im, channels, submission, ferno, bank]: ConfigReplies): void {
  if (channels.success && Array.isArray(channels.data)) enumType.investor.channel = channelTable(channels.data);

  const before = global.appUserConfig;
  global.appUserConfig = {
    ...(config.success ? (config.data as object) : before),
    showInsHongkong: isOn(hongkong, before.showInsHongkong),
    showInsPolicy: true,
    showSmallGift: isOn(entSystem, before.showSmallGift),
    showIm: isOn(im, before.showIm, (data) => data?.enableIm === true),
    isSubmissionState: isOn(submission, before.isSubmissionState, isOne),
    isSupportFerno: isOn(ferno, before.isSupportFerno, isOne),
    isSupportBank: isOn(bank, before.isSupportBank, isOne),
  };
}

/** Keyed by `seq`, which also gives the order: whole-number keys list in ascending order. What is no source is skipped. */
function channelTable(channels: ({ id: number; name: string; seq: number } | null)[]) {
  return Object.fromEntries(
    channels.flatMap((channel) => (channel?.name ? [[channel.seq, { value: channel.id, name: channel.name }]] : [])),
  );
}

/** A switch as the reply has it, or as it was known before where that failed. */
function isOn<Reply extends AnyReply>(
  reply: Reply,
  before: boolean | undefined,
  says: (data: ReplyData<Reply> | undefined) => boolean = Boolean,
): boolean | undefined {
  const { success, data } = normalizeReply(reply);
  return success ? says(data) : before;
}

const isOne = (data: unknown) => data === 1 || data === "1";
