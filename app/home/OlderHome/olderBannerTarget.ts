import { enumType, screenName } from "@/common";
import { asWebAddress } from "@/common/asWebAddress";
import type { SignedIn } from "@/common/User";
import type { BannerTarget } from "@/home/cards/Carousel/bannerRoutes";
import { bannerTarget } from "@/home/cards/Carousel/bannerTarget";
import { screenToOpen } from "@/navigation/screenToOpen";
import type { BannerRecord } from "@/net/calls/configuration";

const { INVESTOR_TRAINING, LIVE_SHOW } = enumType.BannerType;

/** Banners that this page leaves without an answer, by the kind of what was chosen and by the path of a typed link. */
const unknownKinds: readonly unknown[] = [INVESTOR_TRAINING, LIVE_SHOW];
const unknownPaths = /^\/(liveshow|bankChannel|productDetailInvestTech|productDetailLive)(\?|$)/;

/** As the banners of the other home pages, but for what came after this one. */
export function olderBannerTarget(banner: BannerRecord, context: SignedIn): BannerTarget | undefined {
  const { inputType, category, url } = banner;
  if (inputType === enumType.InputType.SELECT) return unknownKinds.includes(category) ? undefined : bannerTarget(banner, context);
  const uri = asWebAddress(url);
  if (uri) return { screen: screenToOpen(screenName.DISCOVERY_DISPLAY_LINK, { title: "", uri, user: context.user }) };
  return unknownPaths.test(url ?? "") ? undefined : bannerTarget(banner, context);
}
