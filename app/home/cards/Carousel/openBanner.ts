import { track } from "@/common";
import type { BannerRecord } from "@/net/calls/configuration";
import type { CardConfig } from "../../engine/CardConfig";
import type { CardPage } from "../../engine/CardPage";
import type { BannerTarget } from "./bannerRoutes";
import { bannerTarget } from "./bannerTarget";
import { productChecks } from "./productChecks";

export function openBanner(banner: BannerRecord, config: CardConfig, page: CardPage): void {
  track.point({ config, item: banner });
  openBannerTarget(bannerTarget(banner, page.context), page);
}

/** Opens the target. Products are opened only if the platform confirms that they are available. */
export function openBannerTarget(target: BannerTarget | undefined, page: CardPage): void {
  if (!target) return;
  const { screen, check } = target;
  void page.runWithLoading(async () => {
    const refusal = check && (await productChecks[check.by](check.id, page.context.user.entId));
    if (refusal) page.showToast(refusal);
    else page.openTarget(screen);
  });
}
