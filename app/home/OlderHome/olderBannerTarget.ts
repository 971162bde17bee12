import { enumType, screenName } from "@/common";
import { asWebAddress } from "@/common/asWebAddress";
import type { SignedIn } from "@/common/User";
import type { BannerTarget } from "@/home/cards/Carousel/bannerRoutes";
import { bannerTarget } from "@/home/cards/Carousel/bannerTarget";
import { screenToOpen } from "@/navigation/screenToOpen";
import type { BannerRecord } from "@/net/calls/configuration";

const { INVESTOR_TRAINING, LIVE_SHOW } = enumType.BannerType;

/** Banners of these types, and manually entered links with these paths, open nothing on this page. */
const unsupportedTypes: readonly unknown[] = [INVESTOR_TRAINING, LIVE_SHOW];
const unsupportedPaths = /^\/(liveshow|bankChannel|productDetailInvestTech|productDetailLive)(\?|$)/;

/** Like `bannerTarget`, but web addresses open on another screen, and some types of banners open nothing. */
export function olderBannerTarget(banner: BannerRecord, context: SignedIn): BannerTarget | undefined {
  const { inputType, category, url } = banner;
  if (inputType === enumType.InputType.SELECT) return unsupportedTypes.includes(category) ? undefined : bannerTarget(banner, context);
  const uri = asWebAddress(url);
  if (uri) return { screen: screenToOpen(screenName.DISCOVERY_DISPLAY_LINK, { title: "", uri, user: context.user }) };
  return unsupportedPaths.test(url ?? "") ? undefined : bannerTarget(banner, context);
}
