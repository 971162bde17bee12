import { track } from "@/common";
import { isActionEnabled } from "@/links/detectActionEnable";
import type { CardFactory } from "../../engine/CardFactory";
import { AdShowImage } from "../parts/AdShowImage";

/** A single advertisement. It is hidden if the adviser may not use the feature that it opens. */
export const ADShowCard: CardFactory = (config, page) => {
  const { action } = config;
  const cover = page.pictureAt(config.cover);

  const press = () => {
    track.point({ config, action });
    page.open(action);
  };

  return function ADShow() {
    if (!cover || !isActionEnabled(action, page.context.user)) return null;
    return <AdShowImage uri={cover} name={config.title?.text || "推广"} onPress={press} />;
  };
};
