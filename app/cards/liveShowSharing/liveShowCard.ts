/*
 * Builds a live show's card, whose link is made with the same share that the card carries.
 */
import { liveShowLink, type LiveShowShare } from "@/net/links";
import type { LiveShow } from "@/net/records/LiveShow";
import type { StartedShare } from "@/screen/services/StartedShare";
import type { SharedCard } from "../sharing/SharedCard";

/** Leads customers to the page of the show. */
export function liveShowCard(show: LiveShow, { share, ...context }: LiveShowShare & { share: StartedShare }): SharedCard {
  const { title = "", briefIntroduction: text = "", url: cover, picture } = show;
  // `||` also skips an empty `url`, so `picture` is used then.
  return { share, title, text, img: cover || picture, url: liveShowLink(show, { share, ...context }) };
}
