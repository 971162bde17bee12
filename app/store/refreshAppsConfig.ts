import { enumType } from "@/common/enumType";
import { global } from "@/common/global";
import { Latest } from "@/common/Latest";
import type { SignInContext, User } from "@/common/User";
import { api } from "@/net/api";
import { storage } from "@/storage/storage";
import { tellEnterpriseNews } from "./enterpriseNews";

interface SignedIn {
  token: string;
  user: User;
}

/** A reply about an earlier adviser must not hold for the next one. */
const newest = new Latest<SignedIn>();

/**
 * Asks what the enterprise has switched on and publishes it whole, in `global.appUserConfig` and in
 * the customer sources of `enumType`. Does nothing while nobody is signed in.
 */
export async function refreshAppsConfig(context: SignInContext | undefined): Promise<true | undefined> {
  const { token, user } = context ?? {};
  if (!token || !user) return undefined;
  const replies = await newest.ask({ token, user }, askAll);
  if (!replies) return undefined;

  const [config, hongkong, , entSystem, im, channels, submission, ferno, bank] = replies;
  if (channels.success && Array.isArray(channels.data)) enumType.investor.channel = channelTable(channels.data);

  global.appUserConfig = {
    ...(config.success ? (config.data as object) : {}),
    showInsHongkong: hongkong.statusCode === 0 && Boolean(hongkong.data),
    showInsPolicy: true,
    showSmallGift: entSystem.success && Boolean(entSystem.data),
    // The chats can be read without a network, too.
    showIm: im.success ? im.data?.enableIm === true : global.appUserConfig.showIm,
    isSubmissionState: submission.success && isOne(submission.data),
    isSupportFerno: ferno.statusCode === 0 && isOne(ferno.data),
    isSupportBank: bank.success && isOne(bank.data),
  };
  tellEnterpriseNews();
  // A phone without room does without the chats until the platform answers.
  if (im.success) await storage.save(global.STORAGE_GLOBAL_SHOW_IM, global.appUserConfig.showIm).catch(() => {});
  return true;
}

const askAll = ({ token, user: { entId } }: SignedIn) =>
  Promise.all([
    api.getConfig({ token }),
    api.isAreaOpenIns({ entId, insuranceArea: "Hongkong" }),
    api.isOpenIns({ token }),
    api.getEntSystem({ token, entId, systemCode: "poc" }),
    api.getImConfig({ token }),
    api.getCustomerChannel(),
    api.passportOtherParams({ systemCode: "kro", paramCode: "iOS_submission" }),
    api.insSupportFerno({ entId }),
    api.passportOtherParams({ systemCode: "kro", paramCode: "bank" }),
  ]);

/** Keyed by `seq`, which also gives the order: whole-number keys list in ascending order. What is no source is skipped. */
function channelTable(channels: ({ id: number; name: string; seq: number } | null)[]) {
  return Object.fromEntries(
    channels.flatMap((channel) => (channel?.name ? [[channel.seq, { value: channel.id, name: channel.name }]] : [])),
  );
}

const isOne = (data: unknown) => data === 1 || data === "1";
