import { enumType, screenName } from "@/common";
import { asWebAddress } from "@/common/asWebAddress";
import type { SignedIn } from "@/common/User";
import type { BannerTarget } from "@/home/cards/Carousel/bannerRoutes";
import { bannerTarget } from "@/home/cards/Carousel/bannerTarget";
import { screenToOpen } from "@/navigation/screenToOpen";
import type { BannerRecord } from "@/net/calls/configuration";

const { INVESTOR_TRAINING, LIVE_SHOW } = enumType.BannerType;

/** Banners that open nothing on this page, by the type of the chosen object and by the path of a typed link. */
const unknownKinds: readonly unknown[] = [INVESTOR_TRAINING, LIVE_SHOW];
const unknownPaths = /^\/(liveshow|bankChannel|productDetailInvestTech|productDetailLive)(\?|$)/;

/** Returns the same target as on the other home pages, but undefined for the types that this page doesn't support. */
export function olderBannerTarget(banner: BannerRecord, context: SignedIn): BannerTarget | undefined {
  const { inputType, category, url } = banner;
  if (inputType === enumType.InputType.SELECT) return unknownKinds.includes(category) ? undefined : bannerTarget(banner, context);
  const uri = asWebAddress(url);
  if (uri) return { screen: screenToOpen(screenName.DISCOVERY_DISPLAY_LINK, { title: "", uri, user: context.user }) };
  return unknownPaths.test(url ?? "") ? undefined : bannerTarget(banner, context);
}
