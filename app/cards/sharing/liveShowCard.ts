/*
 * Builds a live show's card, whose link is made from the same context that supplies its share.
 */
import { asString } from "@/common/outsideValues";
import { liveShowLink } from "@/net/links";
import type { LiveShow } from "@/net/records/LiveShow";
import type { SharedCard } from "@/screen/services/SharedCard";
import type { StartedShareContext } from "./StartedShareContext";

/** Returns the card that opens the show's page for customers. */
export function liveShowCard(show: LiveShow, context: StartedShareContext): SharedCard {
  // `show.url` serves as the cover picture, not as the page's address, which comes from
  // `liveShowLink`.
  return {
    share: context.share,
    title: asString(show.title) ?? "",
    text: asString(show.briefIntroduction),
    img: show.url || show.picture,
    url: liveShowLink(show, context),
  };
}
