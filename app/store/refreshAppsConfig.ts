import { enumType } from "@/common/enumType";
import { global } from "@/common/global";
import { Latest } from "@/common/Latest";
import type { SignedIn, SignInContext } from "@/common/User";
import { type AnyReply, answerOf, type Brought } from "@/net/answerOf";
import { api } from "@/net/api";
import { storage } from "@/storage/storage";
import { tellEnterpriseNews } from "./enterpriseNews";

/** A reply about an earlier adviser must not hold for the next one. */
const newest = new Latest<SignedIn>();

/** Whose switches are known. */
let enterprise: number | undefined;

/**
 * Asks what the enterprise has switched on and publishes it whole, in `global.appUserConfig` and in the customer
 * sources of `enumType`. What couldn't be had stays as it was. Answers whether all has come; while nobody is signed in
 * there is nothing to ask for.
 */
export async function refreshAppsConfig(context: SignInContext | undefined): Promise<boolean> {
  const { token, user } = context ?? {};
  if (!token || !user) return true;
  const replies = await newest.ask({ token, user }, askAll);
  if (!replies) return false;

  const [config, hongkong, , entSystem, im, channels, submission, ferno, bank] = replies;
  if (channels.success && Array.isArray(channels.data)) enumType.investor.channel = channelTable(channels.data);

  const before = enterprise === undefined || enterprise === user.entId ? global.appUserConfig : {};
  enterprise = user.entId;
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
  tellEnterpriseNews();
  if (im.success) await storage.keep(global.STORAGE_GLOBAL_SHOW_IM, global.appUserConfig.showIm);
  return replies.every((reply) => answerOf(reply).success);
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

/** A switch as the reply has it, or as it was known before where that failed. */
function isOn<Reply extends AnyReply>(
  reply: Reply,
  before: boolean | undefined,
  says: (data: Brought<Reply> | undefined) => boolean = Boolean,
): boolean | undefined {
  const { success, data } = answerOf(reply);
  return success ? says(data) : before;
}

const isOne = (data: unknown) => data === 1 || data === "1";
