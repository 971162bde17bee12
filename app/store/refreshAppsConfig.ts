import { enumType } from "@/common/enumType";
import { global } from "@/common/global";
import type { SignInContext } from "@/common/User";
import { api } from "@/net/api";

/**
 * Asks what the enterprise has switched on and publishes it whole, in `global.appUserConfig` and in
 * the customer sources of `enumType`. Does nothing while nobody is signed in.
 */
export async function refreshAppsConfig(context: SignInContext | undefined): Promise<true | undefined> {
  const { token, user } = context ?? {};
  if (!token || !user) return undefined;

  const { entId } = user;
  const [config, hongkong, , entSystem, im, channels, submission, ferno, bank] = await Promise.all([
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

  if (channels.success && Array.isArray(channels.data)) enumType.investor.channel = channelTable(channels.data);

  global.appUserConfig = {
    ...(config.success ? (config.data as object) : {}),
    showInsHongkong: hongkong.statusCode === 0 && Boolean(hongkong.data),
    showInsPolicy: true,
    showSmallGift: entSystem.success && Boolean(entSystem.data),
    showIm: im.success && im.data?.enableIm === true,
    isSubmissionState: submission.success && isOne(submission.data),
    isSupportFerno: ferno.statusCode === 0 && isOne(ferno.data),
    isSupportBank: bank.success && isOne(bank.data),
  };
  return true;
}

/** Keyed by `seq`, which also gives the order: whole-number keys list in ascending order. */
function channelTable(channels: { id: number; name: string; seq: number }[]) {
  return Object.fromEntries(channels.map(({ id, name, seq }) => [seq, { value: id, name }]));
}

const isOne = (data: unknown) => data === 1 || data === "1";
